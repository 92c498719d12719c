/**
 * How a property is stored: "?" may stay empty, "[]" is a list, a type's name is a link to an object
 * of that type. "json" keeps any value as its JSON text, "content" does so with records only.
 */
type Scalar = "text" | "flag" | "json" | "content";
type Property = Scalar | `${Scalar}?` | "text[]" | TypeName | `${TypeName}[]`;
type Schema = { readonly key: string; readonly properties: Readonly<Record<string, Property>> };

/**
 * Articles and blogs are stored on their own. Other objects are kept only while one links to them.
 */
export const OWNER_TYPES = ["Article", "Blog"] as const;
export const LINKED_TYPES = ["Post", "Paragraph", "Image", "Node", "Label", "Asset"] as const;
export type TypeName = (typeof OWNER_TYPES)[number] | (typeof LINKED_TYPES)[number];

export const schemas: Readonly<Record<TypeName, Schema>> = {
  Article: {
    key: "urn",
    properties: {
      urn: "text",
      section: "text?",
      articleType: "text?",
      mainAsset: "Asset",
      authors: "json?",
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
      embedded: "json?",
      source: "json?",
      sources: "text?",
      linkedAssetTypes: "text[]",
      showReadMore: "flag?",
      extraParameters: "json?",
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
      embedded: "json?",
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
  Label: {
    key: "labelText",
    properties: {
      labelText: "text",
      badgeColor: "text?",
      badgeTextColor: "text?",
      icon: "text?",
    },
  },
  Asset: { key: "urn", properties: { urn: "text", type: "text" } },
};
