/**
 * The types of database properties. The suffix "?" means optional and "[]" means a list. The name
 * of an object type means a link to such an object. A "content" property stores objects as JSON
 * text and strings unchanged.
 *
 * A new property must be optional, because stored objects that lack a required one are ignored.
 */
type Scalar = "text" | "flag" | "content";
type Property = Scalar | `${Scalar}?` | "text[]" | TypeName | `${TypeName}[]`;
type Schema = { readonly key: string; readonly properties: Readonly<Record<string, Property>> };

/**
 * Articles, blogs and newspapers are the database's root objects. The cleanup deletes any other
 * object once nothing links to it.
 */
export const OWNER_TYPES = ["Article", "Blog", "Newspaper"] as const;
export const LINKED_TYPES = ["Post", "Paragraph", "Image", "Node", "Label", "Asset"] as const;
export type TypeName = (typeof OWNER_TYPES)[number] | (typeof LINKED_TYPES)[number];

/**
 * The properties that only feeds and other lists deliver. The server's full response for an article
 * or blog never has them, so it must not clear them.
 */
export const LIST_PROPERTIES: ReadonlySet<string> = new Set([
  "preview",
  "free",
  "source",
  "timelinePosts",
]);

export const LabelObjectSchema = {
  key: "labelText",
  properties: {
    labelText: "text",
    badgeColor: "text?",
    badgeTextColor: "text?",
    icon: "text?",
  },
} satisfies Schema;

export const AssetObjectSchema = {
  key: "urn",
  properties: { urn: "text", type: "text" },
} satisfies Schema;

export const schemas = {
  Article: {
    key: "urn",
    properties: {
      urn: "text",
      section: "text?",
      articleType: "text?",
      mainAsset: "Asset",
      authors: "text?",
      authorsString: "text[]",
      timestamp: "text",
      fullTimestamp: "text",
      updatedOn: "text",
      createdOn: "text",
      publishedOn: "text?",
      intro: "text?",
      preview: "text?",
      title: "text",
      shareUrl: "text?",
      mobileTitle: "text?",
      mobileIntro: "text?",
      paragraphs: "Paragraph[]",
      badges: "Label[]",
      mainImage: "Image",
      nodes: "Node[]",
      nodeString: "text?",
      embedded: "text?",
      source: "text?",
      sources: "text?",
      linkedAssetTypes: "text[]",
      showReadMore: "flag?",
      extraParameters: "text?",
      taxonomyUrn: "text?",
      free: "flag?",
    },
  },
  Blog: {
    key: "urn",
    properties: {
      urn: "text",
      timestamp: "text",
      title: "text",
      shareUrl: "text?",
      intro: "text?",
      preview: "text?",
      subTitle: "text?",
      superTitle: "text?",
      mainImage: "Image",
      posts: "Post[]",
      timelinePosts: "Post[]",
      headlines: "Post[]",
      badges: "Label[]",
      sources: "text[]",
      createdOn: "text",
      commentEnabled: "flag?",
      embedded: "text?",
    },
  },
  Post: {
    key: "urn",
    properties: {
      urn: "text",
      agency: "text?",
      title: "text?",
      createdOn: "text?",
      paragraphs: "Paragraph[]",
    },
  },
  Paragraph: {
    key: "key",
    properties: {
      key: "text",
      type: "text",
      content: "content?",
      originalContent: "content?",
      label: "text?",
      subtype: "text?",
      position: "text?",
    },
  },
  Image: { key: "urn", properties: { urn: "text", caption: "text?", url: "text?" } },
  Newspaper: {
    key: "date",
    properties: {
      date: "text",
      sections: "text?",
      links: "text?",
      headerArticleUrns: "text[]",
      digitalOnly: "flag",
      preflight: "flag",
      fundsUrl: "text",
      financialInfoUrl: "text",
      immoAndArt: "Image[]",
    },
  },
  Node: {
    key: "urn",
    properties: {
      urn: "text",
      agency: "text?",
      section: "text?",
      node: "text?",
      subNode: "text?",
      sectionUrl: "text?",
      nodeUrl: "text?",
      subNodeUrl: "text?",
    },
  },
  Label: LabelObjectSchema,
  Asset: AssetObjectSchema,
} satisfies Record<TypeName, Schema>;
