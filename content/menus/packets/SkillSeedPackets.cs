using Brondelix.Content.Puppets;
using static AdditionalMenuData;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// The menu in which heroes learn skills.
public sealed class SkillSeedPackets : ContentPart
{
    const string Name = "Adv_SkillTreeMenu";

    // For each hero, the skill that always works, and his power.
    static readonly (SkillType passive, string icon, SkillType power, string powerIcon)[] skills =
    [
        (SkillType.scenaryMask, "secrets", SkillType.powerUpRasko, "crowd"), (SkillType.soulMagnet, "lights", SkillType.powerUpYestin, "whirl"),
        (SkillType.coinMagnet, "magnet", SkillType.powerUpBorrak, "giant"), (SkillType.regeneration, "regrow", SkillType.powerUpPellwin, "moon"),
    ];

    public static AdditionalMenuData Entry => HeroSeedPackets.Entry(AdditionalMenuType.SkillTree, Name);

    public override void Add(Pack pack)
    {
        if (Array.Find(Skills.AllSkills.SkillToUnlock, static skill => !skills.Any(each => skill.skillType == each.passive || skill.skillType == each.power)) is { } unsold)
            throw new ContentException($"The skill \"{unsold.Name}\" can't be bought: let it take the place of another in SkillSeedPackets");
        var root = Template(Name);
        var menu = root.Add<SkillTreeUI>();
        menu.characterSkills = [.. skills.Select((each, hero) => new SkillTreeUI.CharacterSkills
        {
            howToUseTerm = HeroPowers.NeedsHalfGauge(hero) ? "Packets/Skills/HowHalf" : "Packets/Skills/How",
            skillList = [Item(each.passive, 0, each.icon), .. Enumerable.Range(0, 3).Select(upgrade => Item(each.power, upgrade, each.powerIcon))],
        })];
        var sheet = HeroSeedPackets.Build(menu, "UI_MENU/Skills", "Packets/Skills", "key", (row, hero) =>
        {
            var skills = menu.characterSkills[hero];
            skills.thumbnail = HeroSeedPackets.OwnershipSlots(row, (slot, i) => Emblem(slot, skills.skillList[i].skillImage, i, 42));
        });
        menu.unlockNewSkinSound_lvl2 = menu.unlockNewSkinSound_lvl3 = menu.unlockNewSkinSound;
        for (int i = 0; i < 4; i++) menu.skillButtonUis.Add(Skill(menu, sheet, i));
        Details(menu, sheet);
        HeroSeedPackets.BuyTag(menu, sheet, "Packets/Skills/Buy", nameof(menu.BuySkill));
        pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, Name), root);
    }

    static SkillTreeUI.SkillItem Item(SkillType type, int upgrade, string icon) =>
        new() { skillType = type, upgradeIndex = upgrade, skillImage = Drawings.Art("icons/skill-" + icon) };

    // A skill's icon, and below it a drop for each step of a power.
    static Image Emblem(SceneObject slot, Sprite icon, int steps, float size)
    {
        var image = slot.Part("Emblem").Put(0, size * 0.05f, size, size)
            .With<Image>(i => (i.sprite, i.keepsAspect, i.takesPointer) = (icon, true, false)).Get<Image>();
        for (int drop = 0; drop < steps; drop++)
            slot.Part("Drop").Put((drop - (steps - 1) / 2f) * size * 0.32f, size * -0.58f, size * 0.36f, size * 0.36f).Picture("icons/coin-1");
        return image;
    }

    static SkillButtonUI Skill(SkillTreeUI menu, SceneObject sheet, int index)
    {
        var slot = HeroSeedPackets.Slot(sheet, index).Calls(menu, nameof(menu.BuySkill));
        var skill = slot.Add<SkillButtonUI>();
        (skill.skillButton, skill.selectionPanel) = (slot.Get<Button>(), slot.Transform.Find("Light").Object);
        skill.boughSkillVFX = slot.Part("Joy").Put(0, 0, 0, 0).With<CanvasGroup>().Plays(new ObjectClip("Joy", 0.9f)
            .Scale("", (0, 0.2f, 0.2f, Ease.Out), (0.5f, 1.2f, 1.2f), (0.9f, 1.3f, 1.3f)).Turn("", (0, 0), (0.9f, 60))
            .Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, 1, Ease.Hold), (0.4f, 1), (0.9f, 0)))
                .Off();
        skill.boughSkillVFX.Part("Rays").Put(0, 0, 330, 330).Picture("hud/light-full");
        var body = slot.Part("Body").With<CanvasGroup>();
        skill.canvasGroup = body.Get<CanvasGroup>();
        body.Part("Slot").Picture("shop/slot");
        skill.disableObject = body.Part("Shut").Picture("shop/slot-locked");
        skill.boughtSkillObject = body.Part("Owned");
        skill.boughtSkillObject.Part("Slot").Picture("shop/slot-owned");
        skill.boughtSkillObject.Part("Tick").Put(0, -100, 50, 50).Picture("icons/tick");
        skill.skillImage = Emblem(body, null, index, 98);
        skill.lockObject = body.Part("Costs");
        skill.skillPrice = HeroSeedPackets.Price(skill.lockObject, "key");
        return skill;
    }

    static void Details(SkillTreeUI menu, SceneObject sheet)
    {
        menu.skillIcon = sheet.Part("Icon").Put(84, -64, 104, 104, from: 0).Picture("icons/skill-crowd").Get<Image>();
        menu.skillTitleText = sheet.Part("Title").Put(56, -24, 630, 48).Words("", 38, Palette.Crimson, TextAlignment.Left).Get<LocalizedText>();
        menu.skillDescrText = sheet.Part("What").Put(56, -70, 630, 40).Words("", 28, side: TextAlignment.Left).Get<LocalizedText>();
        menu.skillAdditionalDescrLocalize = sheet.Part("More").Put(56, -112, 630, 40).Words("", 28, Palette.Brown, TextAlignment.Left).Get<LocalizedText>();
        menu.howToUseNote = sheet.Part("How").Put(0, 52, SheetInnerWidth, 60, level: 0);
        menu.howToUseNote.Part("Glyph").Put(36, 0, 52, 52, from: 0).Glyph(ActionId.PowerUp).Tuned<ChangeImgDependingOnDevice>(g => g.showsTouchButton = true);
        menu.howToUseWords = menu.howToUseNote.Part("Words").Inset(76, 4, 0, 4).Words("Packets/Skills/How", 27, Palette.Ink, TextAlignment.Left).Get<LocalizedText>();
        menu.lockedNote = sheet.Part("Later").Put(-176, 56, 380, 64, level: 0).Words("Packets/Skills/Later", 26, Palette.Faded, TextAlignment.Left);
    }

    const float SheetInnerWidth = HeroSeedPackets.SheetWidth - 90;
}
