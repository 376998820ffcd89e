using Brondelix.Content.Puppets;
using static AdditionalMenuData;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// The menu in which heroes choose their clothes.
public sealed class SkinSeedPackets : ContentPart
{
    const string Name = "Adv_SkinSelectionMenu";
    const int SlotCount = 4;

    public static AdditionalMenuData Entry => HeroSeedPackets.Entry(AdditionalMenuType.SkinSelector, Name);

    public override void Add(Pack pack)
    {
        var root = Template(Name);
        var menu = root.Add<SkinSelectorUI>();
        menu.skinPortraitImage = Array.ConvertAll(Cast.Heroes, hero => HeroPanels.Faces(hero));
        if (Array.Find(Cast.Heroes, hero => Skins.Of(hero).Length != SlotCount) is { } dressed)
            throw new ContentException($"{dressed} has {Skins.Of(dressed).Length} skins, but the menu shows exactly {SlotCount}: to add one, replace another");
        menu.skinNames = [.. Cast.Heroes.SelectMany(hero => Skins.Of(hero).Select((skin, i) => "Skins/" + (i == 0 ? hero : skin.Name)))];
        menu.thumbnails = new SkillCharacterThumbnail[Cast.Heroes.Length];
        var sheet = HeroSeedPackets.Build(menu, "UI_MENU/Skins", "Packets/Skins", "coin-5",
            (row, hero) => menu.thumbnails[hero] = HeroSeedPackets.OwnershipSlots(row, (slot, i) => Portrait(slot, menu.skinPortraitImage[hero].imageList[i], 56)));
        for (int i = 0; i < SlotCount; i++) menu.skinButtonUis.Add(Skin(menu, sheet, i));
        menu.skinTitleText = sheet.Part("Title").Put(0, -30, 720, 52).Words("", 40, Palette.Crimson).Get<LocalizedText>();
        menu.skinDescrText = sheet.Part("What").Put(0, -92, 720, 62).Words("", 29).Get<LocalizedText>();
        HeroSeedPackets.BuyTag(menu, sheet, "Packets/Skins/Buy", nameof(menu.SkinSelected));
        pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, Name), root);
    }

    static Image Portrait(SceneObject slot, Sprite face, float size) =>
        slot.Part("Face").Put(0, 0, size, size).With<Image>(i => (i.sprite, i.keepsAspect, i.takesPointer) = (face, true, false)).Get<Image>();

    static SkinButtonUI Skin(SkinSelectorUI menu, SceneObject sheet, int index)
    {
        var slot = HeroSeedPackets.Slot(sheet, index).Calls(menu, nameof(menu.SkinSelected));
        var skin = slot.Add<SkinButtonUI>();
        (skin.skinButton, skin.selectionImage) = (slot.Get<Button>(), slot.Transform.Find("Light").Object);
        slot.Part("Slot").Picture("shop/slot");
        skin.unlockPanel = slot.Part("Owned");
        skin.unlockPanel.Part("Slot").Picture("shop/slot-owned");
        skin.currentSkinPanel = slot.Part("Worn");
        skin.currentSkinPanel.Part("Slot").Picture("shop/slot-worn");
        skin.currentSkinPanel.Part("Hanger").Put(0, -100, 50, 50).Picture("icons/hanger");
        skin.portraitImage = Portrait(slot, null, 138);
        skin.lockPanel = slot.Part("Costs");
        skin.skinPriceText = HeroSeedPackets.Price(skin.lockPanel, "coin-5");
        return skin;
    }
}
