#!/usr/bin/env python3
"""Builds the fonts in src/resources/fonts as subsets of variable fonts, named by their role.

Needs Debian's fonttools and python3-brotli, and the sources in a folder of their own:
  npm install --prefix FOLDER $(scripts/resources/fonts.py --sources)
  scripts/resources/fonts.py FOLDER
"""
import shutil
import sys
from pathlib import Path
from tempfile import NamedTemporaryFile

from fontTools import merge, subset
from fontTools.ttLib import TTFont
from fontTools.varLib import instancer

TARGET = Path(__file__).parents[2] / "src/resources/fonts"
PACKAGES = "@fontsource-variable"

# The fonts keep the characters of Dutch, French, English and other European names.
TEXT = (
    "".join(map(chr, [*range(0x20, 0x7F), *range(0xA0, 0x100)]))
    + "ŒœŸĲĳĀāĂăĄąĆćČčĎďĐđĒēĖėĘęĚěĞğĢģĪīĮįİıĶķĻļŁłŃńŅņŇňŌōŐőŘřŚśŞşŠšŢţŤťŪūŮůŰűŲųŹźŻżŽžȘșȚț"
    + "–—‘’‚“”„†•…‰‹›€™−\u2009\u202f"
)

# Each font lists its source, style and axes. TABULAR makes all digits equally wide, so that
# amounts line up.
TABULAR = True
FACES = {
    "SerifHeadline-Bold": ("newsreader", "normal", {"opsz": 28, "wght": 700}),
    "SerifText-Regular": ("newsreader", "normal", {"opsz": 14, "wght": 400}),
    "SerifText-Italic": ("newsreader", "italic", {"opsz": 14, "wght": 400}),
    "LabelSans-Regular": ("archivo", "normal", {"wdth": 114, "wght": 400}),
    "LabelSans-Bold": ("archivo", "normal", {"wdth": 114, "wght": 700}),
    "TextSans-Thin": ("archivo", "normal", {"wdth": 102, "wght": 100}, TABULAR),
    "TextSans-Regular": ("archivo", "normal", {"wdth": 102, "wght": 400}, TABULAR),
    "TextSans-RegularItalic": ("archivo", "italic", {"wdth": 102, "wght": 400}, TABULAR),
    "TextSans-Medium": ("archivo", "normal", {"wdth": 102, "wght": 500}, TABULAR),
    "TextSans-Semibold": ("archivo", "normal", {"wdth": 102, "wght": 600}, TABULAR),
    "TextSans-Bold": ("archivo", "normal", {"wdth": 102, "wght": 700}, TABULAR),
    "CompactSans-Regular": ("archivo", "normal", {"wdth": 88, "wght": 400}, TABULAR),
    "OpenSans-Regular": ("open-sans", "normal", {"wdth": 100, "wght": 400}),
    "OpenSans-Bold": ("open-sans", "normal", {"wdth": 100, "wght": 700}),
    "OpenSans-Italic": ("open-sans", "italic", {"wdth": 100, "wght": 400}),
    "MagazineSerif-Regular": ("eb-garamond", "normal", {"wght": 400}),
    "MagazineSerif-SemiboldItalic": ("eb-garamond", "italic", {"wght": 600}),
    "MagazineQuote-Italic": ("playfair", "italic", {"opsz": 14, "wght": 400}),
    "MagazineDisplay-Regular": ("noto-serif-display", "normal", {"wdth": 100, "wght": 400}),
    "MagazineDisplay-RegularItalic": ("noto-serif-display", "italic", {"wdth": 100, "wght": 400}),
    "MagazineDisplay-MediumCondensed": ("noto-serif-display", "normal", {"wdth": 75, "wght": 500}),
    "MagazineDisplay-Small": ("playfair", "normal", {"opsz": 9, "wght": 400}),
    "MagazineDisplay-BoldXCondensed": ("noto-serif-display", "normal", {"wdth": 62.5, "wght": 700}),
    "MagazineSans-Light": ("jost", "normal", {"wght": 300}),
    "MagazineSans-Regular": ("jost", "normal", {"wght": 400}),
    "MagazineSans-Bold": ("jost", "normal", {"wght": 700}),
    "MagazineSans-Heavy": ("jost", "normal", {"wght": 800}),
}


def source_files(folder: Path, package: str, style: str, axes: dict):
    files = folder / "node_modules" / PACKAGES / package / "files"
    axis = "opsz" if "opsz" in axes else "wdth" if "wdth" in axes else "wght"
    return [files / f"{package}-{script}-{axis}-{style}.woff2" for script in ("latin", "latin-ext")]


def cut(file: Path, axes: dict, tabular: bool) -> TTFont:
    font = instancer.instantiateVariableFont(TTFont(file), axes)
    if tabular and 0x30 in font.getBestCmap():
        use_tabular_digits(font)
    options = subset.Options(
        layout_features=["kern", "mark", "mkmk", "liga", "ccmp", "locl"],
        hinting=False,
        notdef_outline=True,
        name_IDs=[0, 13, 14],
    )
    subsetter = subset.Subsetter(options)
    subsetter.populate(text=TEXT)
    subsetter.subset(font)
    return font


def use_tabular_digits(font: TTFont):
    table = font["GSUB"].table
    lookups = [
        table.LookupList.Lookup[index]
        for record in table.FeatureList.FeatureRecord
        if record.FeatureTag == "tnum"
        for index in record.Feature.LookupListIndex
    ]
    wide = {}
    for lookup in lookups:
        for entry in lookup.SubTable:
            wide.update(getattr(entry, "ExtSubTable", entry).mapping)
    for cmap in font["cmap"].tables:
        for code in range(0x30, 0x3A):
            if code in cmap.cmap:
                cmap.cmap[code] = wide.get(cmap.cmap[code], cmap.cmap[code])


def join(fonts: list) -> TTFont:
    """Merges a font's source files. The first file wins for characters that are in both."""
    names = []
    for font in fonts:
        with NamedTemporaryFile(suffix=".ttf", delete=False) as file:
            names.append(file.name)
        font.flavor = None
        font.save(file.name)
    merged = merge.Merger().merge(names)
    for name in names:
        Path(name).unlink()
    return merged


def rename(font: TTFont, name: str):
    """Names the font after its file: Android finds a font by file name, iOS by PostScript name."""
    for ident in (1, 4, 6):
        font["name"].setName(name, ident, 3, 1, 0x409)
    font["name"].setName("Regular", 2, 3, 1, 0x409)


def build(folder: Path):
    TARGET.mkdir(parents=True, exist_ok=True)
    for name, (package, style, axes, *flags) in FACES.items():
        files = source_files(folder, package, style, axes)
        font = join([cut(file, axes, TABULAR in flags) for file in files])
        rename(font, name)
        font.save(TARGET / f"{name}.ttf")
        font.flavor = "woff2"
        font.save(TARGET / f"{name}.woff2")
        shutil.copy(files[0].parents[1] / "LICENSE", TARGET / f"LICENSE-{package}.txt")
        print(f"{(TARGET / f'{name}.woff2').stat().st_size:7} {name}")


if sys.argv[1:] == ["--sources"]:
    print(*sorted({f"{PACKAGES}/{face[0]}" for face in FACES.values()}))
else:
    build(Path(sys.argv[1]))
