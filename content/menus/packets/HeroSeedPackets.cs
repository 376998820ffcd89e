using Brondelix.Content.Puppets;
using static AdditionalMenuData;
using static AssetBundleCustomManager;
using static HeroPagesUI;

namespace Brondelix.Content;

/// Four seed packets on a string, a hero on each. The chosen one moves to the left, beside a sheet with everything that this hero can get.
static class HeroSeedPackets
{
    public const float SheetWidth = 820, SheetHeight = 500;

    const float Spacing = 309, Width = 300, Height = 474, HeadHeight = 292, RowY = -8;

    static readonly Color[] colors = [Color.Hex("#6f98ea"), Color.Hex("#c58ad0"), Color.Hex("#9cc05a"), Color.Hex("#58c0bc")];
    static readonly float[] sizes = [31, 27, 29, 25];

    public static AdditionalMenuData Entry(AdditionalMenuType type, string name) =>
        new() { menuType = type, assetbundletype = AssetBundleType.Specific, bundleName = name };

    /// Builds the page. Returns the sheet of paper for the chosen hero's skills or skins, still empty.
    /// `row` adds four small pictures to each hero's seed packet: they show which skills or skins the hero has.
    public static SceneObject Build(HeroPagesUI menu, string title, string words, string currency, Action<SceneObject, int> row)
    {
        var canvas = menu.AddCanvas();
        canvas.EveningBackground(0.42f);
        canvas.Part("Glow").Put(0, 160, 1500, 1100).Picture("orchard/things/glow").Get<Image>().color.A = 0.3f;
        var all = menu.menuRef = canvas.Part("Page");
        for (int i = -1; i < 5; i++)
            all.Part("String").Put((i - 1.5f) * Spacing, 254, Spacing, 45)
                .With<Image>(s => (s.sprite, s.takesPointer) = (Drawings.Art("hud/string"), false));
        menu.playerSelectionCursor = all.Part("Cursor").Put(0, 0, 0, 0);
        menu.playerSelectionCursor.Part("Light").Put(0, 0, Width + 62, Height + 56).With<CanvasGroup>().Plays(Breathing).Stretched("menu/glow");
        menu.characterColumns = [.. Cast.Heroes.Select((_, hero) => all.Part(Cast.Heroes[hero]).Put((hero - 1.5f) * Spacing, RowY, Width, Height))];
        menu.characterData = [.. menu.characterColumns.Select((column, hero) => Packet(menu, column, hero))];
        for (int hero = 0; hero < Cast.Heroes.Length; hero++) row(menu.characterColumns[hero].Part("Has").Put(0, 90, 0, 0, level: 0), hero);
        (menu.selectedCharacterLocalPosition, menu.selectedCharacterScale, menu.hiddenHeight) = (new(-462, RowY - 6, 0), 1.06f, -900);
        (menu.moveCurve, menu.enableSkinTime, menu.disableSkinTime, menu.swapCharacterSpeed) =
            (Curve.Through(new(0, 0), new(0.7f, 1.03f), new(1, 1)), 0.5f, 0.5f, 0.3f);

        menu.page = all.Part("Sheet").Put(176, -22, SheetWidth, SheetHeight);
        all.Part("Board").Put(-440, 306, 360, 92).Turned(-1).Board(title, 46);
        (menu.coinCollectibleText, menu.coinInfoAnimator) = MenuCorners.AddPurse(all, currency, menu.noCoinAnimatorParam);
        Help(menu, all);
        menu.firstSkinUnlock = canvas.Note(words + "/Note", menu, nameof(menu.ConfirmButtonDown));
        menu.confirmationWindowPrefab = Popups.Question;
        (menu.confirmWindowSkinTitleTerm, menu.confirmWindowSkinDescTerm, menu.selectLocaTerm) = (words + "/Ask", words + "/Price", "UI_MENU/Choose");
        (menu.affordableColor, menu.tooDearColor) = (Palette.Ink, Palette.Crimson);
        (menu.notEnoughtMoneySound, menu.unlockNewSkinSound) = ("UI_Scroll_Locked", "UI_Scroll_Unlocked");
        var sheet = menu.page.With<CanvasGroup>().Falling();
        sheet.Paper();
        return sheet;
    }

    static readonly Clip Breathing = new ObjectClip("Idle", 1.6f, loops: true)
        .Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, 1), (0.8f, 0.75f), (1.6f, 1));

    // The hero stands in front of his seed packet. The head of a tall hero shows above the packet.
    static CharacterDataInfo Packet(HeroPagesUI menu, SceneObject column, int hero)
    {
        const float Ground = Height / 2 - 9 - HeadHeight;
        var behind = column.Part("Behind").Put(0, 0, 0, 0);
        column.Part("Paper").Stretched("shop/packet");
        column.Part("Head").Put(0, Ground + HeadHeight / 2, Width - 20, HeadHeight).Stretched("shop/packet-head").Get<Image>().color = colors[hero];
        column.Part("Sun").Put(0, Ground + 118, 290, 224).Picture("shop/packet-sun");
        foreach (float side in new[] { -1f, 1 }) column.Part("Peg").Put(side * (Width / 2 - 34), Height / 2 - 4, 34, 54).Picture("shop/peg").Turned(side * -4);
        var place = column.Part("Stands").Put(0, Ground + 30, 0, 0);
        column.Part("Name").Put(0, Ground + 4, 190, 54).Stretched("shop/plate").Part("Words").Inset(22, 8, 22, 8).Words("Speakers/" + Cast.Heroes[hero], 30);
        var button = column.Part("Button").PointerButton().Calls(menu, nameof(menu.PlayerChanged), hero).Get<Button>();
        return new() { button = button, slotPosition = place.Transform, selectionIconPos = behind.Transform, normalScaleFactor = sizes[hero], cartoonScaleFactor = 58 };
    }

    static void Help(HeroPagesUI menu, SceneObject all)
    {
        menu.quitMenuButton = all.Part("Row's turn");
        menu.cancelButton = MenuCorners.AddBackButton(all, menu, nameof(menu.CancelButtonDown));
        var line = menu.PlayerHelphSelect = all.Part("Confirm").With<Row>(r => r.gap = 8);
        line.Get<CanvasRect>().AnchorAt(1, 0, new(-24, 10));
        line.Part("Glyph").Put(0, 0, 48, 48).Glyph(ActionId.MenuValidate);
        var words = line.Part("Fitted").Put(0, 0, 0, 0).With<Row>(r => r.resizesChildren = true).Part("Words").Put(0, 0, 0, 0).LightWords("UI_MENU/Choose", 26);
        words.Tuned<Text>(t => (t.wraps, t.smallestSize) = (false, 0));
        menu.selectLabelLocalize = words.Get<LocalizedText>();
    }

    /// The button to buy the selected thing. It turns pale when that is too expensive.
    public static void BuyTag(HeroPagesUI menu, SceneObject sheet, string words, string method)
    {
        var tag = menu.buyButton = sheet.Part("Buy").Put(-190, 62, 320, 76, 1, 0).With<CanvasGroup>().PointerButton().Calls(menu, method);
        tag.LitTag(words);
        menu.buyButtonAnimator = tag.Animated(true, ("Normal", Shade(1)), ("Disabled", Shade(0.45f))).Get<Animator>();

        static Clip Shade(float alpha) => new ObjectClip("Shade", 1, loops: true).Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, alpha), (1, alpha));
    }

    /// Adds a slot for one of the four things on a sheet, with a light that is off at first, and returns the slot.
    public static SceneObject Slot(SceneObject sheet, int index)
    {
        var slot = sheet.Part("Slot " + index).Put((index - 1.5f) * 192, 128, 150, 150).Touchable().With<Button>(b => b.takesSubmit = false)
            .With<SelectHighlightElementUI>();
        slot.Part("Light").Inset(-34, -34, -34, -34).Stretched("menu/glow").Off();
        return slot;
    }

    /// A price below a slot, with an icon in front of it.
    public static Text Price(SceneObject holder, string icon)
    {
        holder.Part("Icon").Put(-24, -100, 42, 42).Picture("icons/" + icon);
        return holder.Part("Price").Put(34, -100, 68, 42).Words(null, 33, side: TextAlignment.Left).Get<Text>();
    }

    /// Four slots on a packet, one for each thing to buy. A slot lights up when the hero can buy its thing, and gets a tick when he owns it.
    public static SkillCharacterThumbnail OwnershipSlots(SceneObject row, Action<SceneObject, int> show)
    {
        var marks = row.Add<SkillCharacterThumbnail>();
        (marks.skillUnlockItem, marks.skillWithinReach) = (new SceneObject[4], new SceneObject[4]);
        for (int i = 0; i < 4; i++)
        {
            var slot = row.Part("Mark " + i).Put((i - 1.5f) * 68, 0, 64, 64);
            slot.Part("Empty").Picture("shop/slot-locked").Get<Image>().color.A = 0.5f;
            show(slot.Part("Dim").With<CanvasGroup>(g => g.alpha = 0.4f), i);
            var reach = marks.skillWithinReach[i] = slot.Part("Within reach").Off();
            reach.Part("Slot").Picture("shop/slot");
            show(reach, i);
            reach.Part("Sprout").Put(24, 25, 36, 36).Turned(8).Picture("icons/new");
            var owned = marks.skillUnlockItem[i] = slot.Part("Owned").Off();
            owned.Part("Slot").Picture("shop/slot-owned");
            show(owned, i);
            owned.Part("Tick").Put(20, -24, 26, 26).Picture("icons/tick");
        }
        return marks;
    }
}
