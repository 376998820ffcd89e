/*
 * Builds the playbill menu in two halves: the data of its pages and the bundle with its screen.
 * Add stores what Worlds yields as a resource, then lets Build fill a new root object and bundles
 * it under the name that Entry also carries. Build gives the menu one page, made by Page, as its
 * prefab, and Page in turn makes the nail and the lock layouts. Buttons are wired by method name
 * to ScrollViewerUI or ScrollArtworkPageUI, so the behaviour on a press lies in those components
 * and not here.
 */
using static AdditionalMenuData;
using static AssetBundleCustomManager;
using static ScrollViewerUI;

namespace Brondelix.Content;

/// The viewer of playbills: a page for each level, and three pictures for players with keys to spare.
public sealed class PlaybillWall : ContentPart
{
    /// <summary>
    /// Entry and Add must use the same name and the same bundle type, because the entry points to
    /// the bundle that Add writes.
    /// </summary>
    const string Name = "Adv_ScrollViewerMenu";
    /// <summary>
    /// Scale of the part that the playbills hang from, and so of everything below it: 400 by 560
    /// units come out as 336 by 470.4, which stays inside the height of the frame, 534.
    /// </summary>
    const float BillSize = 0.84f;

    // The levels, in the order of their playbills. There are two playbills for each level, and a letter at the very end.
    static readonly (string suffix, string wall, string[] levels)[] worlds =
    [
        ("Orchard", "#7f9080", ["Orchard", "Meadow", "Bough", "HedgeBoss"]), ("Glasshouse", "#c98468", ["Bench-1", "Bench-2", "Panes", "PotBoss"]),
        ("Roots", "#6a6ea8", ["Lights", "Supper", "DigBoss"]), ("Embers", "#96506e", ["Clay", "Kiln", "MFBoss"]),
    ];

    /// <summary>
    /// Each name is used three times in Worlds: "Supper" gives the map name "Picture Supper", the
    /// term "Playbills/Supper" and the drawing "playbills/page-supper". A new picture needs its
    /// term and its drawing.
    /// </summary>
    static readonly string[] pictures = ["Supper", "Doorkeepers", "Theatre"];

    public static AdditionalMenuData Entry =>
        new() { menuType = AdditionalMenuType.ScrollViewer, assetbundletype = AssetBundleType.Specific, bundleName = Name };

    public override void Add(Pack pack)
    {
        pack.AddResource(GlobalParam.SCROLL_VIEWER_DATAS_NAME, new ScrollViewerDatas { worldList = [.. Worlds()] });
        var root = Template(Name);
        Build(root.Add<ScrollViewerUI>());
        pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, Name), root);
    }

    static IEnumerable<WorldInfo> Worlds()
    {
        // Index in Playbill.All of the next level's first playbill. It runs on across the worlds,
        // so the order of the levels above has to match the order of Playbill.All.
        int first = 0;
        foreach (var (suffix, wall, levels) in worlds)
        {
            var pages = new List<ScrollInfo>();
            foreach (string scene in levels)
            {
                int count = PickupCatalogue.In(scene).Playbills;
                // A level missing from Levels.All gets no page, yet its playbills are still
                // counted below, so later levels keep their own. With two for each level, Bough
                // takes numbers 4 and 5 whether or not Meadow has a page. Take gives fewer,
                // without failing, where the list ends early.
                if (Array.Find(Levels.All, level => level.Scene == scene) is { } level)
                    pages.Add(new() { associatedScrollmap = scene, levelName = level.Card.Term, lockedTerm = "Playbills/Locked", playbills = [.. Playbill.All.Skip(first).Take(count).Select(bill => bill.Template)] });
                first += count;
            }
            // A world with no pages at all is left out, so the viewer gets no empty list from
            // here.
            if (pages.Count > 0) yield return new() { worldSuffix = suffix, wallColor = Color.Hex(wall), scrollList = [.. pages] };
        }
        // The pictures come last and whatever the levels are. They have no playbills: each page
        // shows one image and sets its own number of keys, 3, the highest number that Page makes a
        // lock layout for.
        yield return new()
        {
            worldSuffix = "Pictures",
            wallColor = Color.Hex("#7a5488"),
            scrollList = Array.ConvertAll(pictures, picture => new ScrollInfo
            {
                associatedScrollmap = "Picture " + picture,
                levelName = "Playbills/" + picture,
                lockedTerm = "Playbills/Hidden",
                scrollImage = Drawings.Art("playbills/page-" + picture.ToLowerInvariant()),
                overrideNumberOfKeys = 3,
            })
        };
    }

    static void Build(ScrollViewerUI menu)
    {
        // The canvas comes first, since the parts that follow are made below it.
        var canvas = menu.AddCanvas();
        menu.UICanvas = canvas.Get<Canvas>();
        var strip = canvas.Part("Wall");
        (menu.scrollRoot, menu.artworkPagePrefab) = (strip.Transform, Page());
        var name = canvas.Part("Name").Put(0, 300, 560, 88).With<CanvasGroup>().Turned(-0.6f).Board("", 42);
        menu.currentLevelName = name.GetBelow<LocalizedText>(true);
        // The name of the parameter is read from the menu itself, so that the graph and the code
        // that sets the parameter can't drift apart. The purse does the same.
        menu.engraveAnimator = Ornament(canvas, menu.engraveOpenAnimatorParam);
        (menu.collectibleText, menu.collectibleInfoAnimator) = MenuCorners.AddPurse(canvas, "key", menu.collectibleAnimatorNoKeyParam);
        menu.playerHelpRef = canvas.Part("Help");
        MenuCorners.AddBackButton(menu.playerHelpRef, menu, nameof(menu.CancelButtonDown));
        menu.leftArrowRef = Arrow(menu, canvas, -1, nameof(menu.MoveLeft));
        menu.rightArrowRef = Arrow(menu, canvas, 1, nameof(menu.MoveRight));
        // Sits at the lower right corner and starts switched off.
        menu.continuePanelRef = canvas.Part("Continue").Put(-200, 60, 320, 74, 1, 0).PointerButton().Calls(menu, nameof(menu.TriggerEndUnlockScroll))
            .LitTag("UI_MENU/Continue").Off();
        menu.firstUnlockMessageRef = canvas.Note("Playbills/Note", menu, nameof(menu.CloseNote));
        (menu.confirmationWindowPrefab, menu.confirmWindowParent) = (Popups.Question, canvas.Part("Questions").Transform);
        (menu.generalSwapSoundEvent, menu.lockStopSoundEvent, menu.artworkSelBuy) = ("Menu_Switch", "", "Menu_Validate");
    }

    static SceneObject Arrow(ScrollViewerUI menu, SceneObject canvas, int side, string method)
    {
        // The side is -1 for left and 1 for right. It picks the edge to hold on to and turns the
        // offset inwards: the right arrow lies at -52 from the right edge, the left one at 52 from
        // the left edge.
        var arrow = canvas.Part("Arrow").Put(-side * 52, 0, 84, 120, side > 0 ? 1 : 0).PointerButton().Calls(menu, method);
        // The leaf is a child with the pulse on it, so the area for presses keeps its size. The
        // last key equals the first, which lets the loop close without a jump.
        arrow.Part("Leaf").Put(0, 0, 76, 76).Turned(side * 90).Picture("menu/leaf")
            .Plays(new ObjectClip("Beckon", 1.2f, loops: true).Scale("", (0, 1, 1), (0.6f, 1.14f, 1.14f), (1.2f, 1, 1)));
        return arrow;
    }

    // An acorn takes the place of a name when its page is locked.
    static Animator Ornament(SceneObject canvas, string isShut)
    {
        // Lies at the same place as the name in Build, 0, 300, so that it can stand in for it. The
        // clips find the acorn by its name, "Acorn".
        var ornament = canvas.Part("Ornament").Put(0, 300, 0, 0);
        ornament.Part("Acorn").Put(0, 0, 84, 84).Picture("icons/lock").Scaled(0, 0);
        var graph = new AnimatorGraph { Name = "Ornament" }.Bool(isShut);
        var layer = graph.Layer("Base");
        var gone = layer.State("Gone", Grow(0));
        var shown = layer.State("Shown", Grow(1));
        // One parameter drives both ways: true leads to Shown, false leads back to Gone.
        gone.To(shown.name).When(isShut);
        shown.To(gone.name).When(isShut, false);
        return ornament.With<Animator>(a => (a.graph, a.unscaled) = (graph, true)).Get<Animator>();

        // Starts from the opposite of its goal: Grow(1) goes from 0 to 1, and Grow(0) from 1 to 0.
        static Clip Grow(float to) => new ObjectClip("Grow", 0.25f).Scale("Acorn", (0, 1 - to, 1 - to, Ease.Overshoot), (0.25f, to, to));
    }

    static ScrollArtworkPageUI Page()
    {
        var root = Template("Artwork page").Put(0, 0, 1280, 720);
        var page = root.Add<ScrollArtworkPageUI>();
        // Negative insets let the planks reach 140 units past the page. The cover below has the
        // same insets, so it darkens all of the planks.
        page.background = root.Part("Planks").Inset(0, -140, 0, -140)
            .With<Image>(i => (i.sprite, i.takesPointer) = (Drawings.Art("playbills/wall"), false)).Get<Image>();
        root.Part("Light").Put(0, 60, 1500, 1100).Picture("orchard/things/glow").Get<Image>().color.A = 0.55f;
        page.frame = root.Part("Frame").Put(0, -16, 934, 534);
        page.frame.Part("Wood").Stretched("menu/paper");
        page.artworkImage = page.frame.Part("Picture").Inset(18, 18, 18, 18).With<Image>(i => i.takesPointer = false).Get<Image>();
        (page.wall, page.nail) = (root.Part("Playbills").Put(0, -42, 0, 0).Scaled(BillSize, BillSize).Transform, Nail());
        // The cover is added after the frame and the playbills, and the locks after the cover, so
        // that the veil dims the page but not its locks.
        page.lockImageCanvasGroup = root.Part("Cover").Inset(0, -140, 0, -140).Veil(0.84f).Add<CanvasGroup>();
        page.locksObjectsCanvasGroup = root.Part("Locks").Add<CanvasGroup>();
        var locks = page.locksObjectsCanvasGroup.Object;
        page.unlockLocalizeParamManager = locks.Part("Words").Put(0, 220, 900, 60).LightWords("", 34).Get<LocalizedText>();
        // Layouts for one, two and three locks, at indices 0, 1 and 2. All are made switched off.
        page.locksLayout = [.. Enumerable.Range(1, 3).Select(count => Locks(page, locks, count))];
        (page.confirmUnlockScrollTermTitle, page.confirmUnlockScrollTermText) = ("Playbills/Ask", "Playbills/Price");
        return page;
    }

    static SceneObject Nail()
    {
        var nail = Template("Nail").Put(0, 0, 400, 560);
        nail.Part("Picture").Picture("playbills/nail");
        return nail;
    }

    // Places the locks one above the other. Up and down lead from lock to lock, left and right to other pages.
    static SceneObject Locks(ScrollArtworkPageUI page, SceneObject parent, int count)
    {
        const float Apart = 122, Top = 120, Aside = 16;
        var layout = parent.Part("Locks " + count).Off();
        var buttons = new List<Button>();
        for (int i = 0; i < count; i++)
        {
            // A single lock sits alone in the middle at 0, 40. More of them zigzag downwards:
            // three locks lie at -16, 120, then 16, -2, then -16, -124. The index i goes along
            // with the call, and tells the page which lock was pressed.
            var place = layout.Part("Lock " + i).Put(count == 1 ? 0 : i % 2 == 0 ? -Aside : Aside, count == 1 ? 40 : Top - i * Apart, 128, 128).Touchable()
                .With<Button>(b => b.navigation = NavigationKind.Explicit).With<SelectHighlightElementUI>()
                .With<SelectableSounds>(s => s.selected = "Menu_Switch").Calls(page, nameof(page.TryToggleLock), i);
            var light = place.Part("Light").Inset(-30, -30, -30, -30).Stretched("menu/glow").Off();
            // The light starts switched off and follows the selected state of this lock's own
            // button.
            place.With<EnableDependingOnSelectedState>(e => (e.selectable, e.targets) = (place.Get<Button>(), [light]));
            var acorn = place.Part("Acorn").Picture("icons/lock").Get<Image>();
            place.With<ScrollArtworkLockUI>(l =>
                (l._lockImage, l._lockedSprite, l._unlockedSprite, l.button) =
                    (acorn, Drawings.Art("icons/lock"), Drawings.Art("icons/lock-open"), place.Get<Button>()));
            buttons.Add(place.Get<Button>());
        }
        // Only layouts with several locks get a button that opens them all at once. It takes the
        // place of the next lock: y is -124 below two locks and -246 below three.
        if (count > 1)
            buttons.Add(layout.TagButton("Playbills/OpenAll", 330, icon: "icons/key").Put(0, Top - count * Apart, 330, 66).WithoutPressSound()
                .Calls(page, nameof(page.BuyArtwork)).Get<Button>());
        // Done once all buttons exist, because each one needs its neighbours. They form a ring: up
        // from the first leads to the last. A single lock leads to itself both ways.
        for (int i = 0; i < buttons.Count; i++)
            (buttons[i].navigation, buttons[i].up, buttons[i].down) =
                (NavigationKind.Explicit, buttons[(i + buttons.Count - 1) % buttons.Count], buttons[(i + 1) % buttons.Count]);
        return layout;
    }
}
