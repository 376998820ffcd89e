using Tavik.UI;

namespace Brondelix.Content;

/// Hints and dialogs at the lower edge of the screen, and pop-ups at the sides. Hints and dialogs that would hide the heroes move up into the sky.
public static class StoryHud
{
    public const float HintGap = 2;                 // units between two parts of a hint
    public const float Margin = 10;                 // units between the lower edge of the screen and the notices there

    const float HintHeight = 80, BossBarHeight = 116, NameCardHeight = 80, SecondLineHeight = 36;
    const float DialogWidth = 660, DialogHeight = 146, DialogTextSize = 26, NameTagHeight = 28;
    const float PopUpWidth = 400, PopUpHeight = 104;

    /// Dialogs lie outside the interface, because they show in cutscenes too, while the rest is hidden.
    public static void AddTo(PlayerUI ui)
    {
        (ui.hintPrefab, ui.hintFolder) = (Hint, ui.interfaceGO.Part("Hints").Transform);
        (ui.storyTextPrefab, ui.storyTextFolder) = (Dialog, ui.Object.Part("Dialogs").With<DialogManager>().Transform);
        PopUps(ui.Object.Part("Pop-ups"));
    }

    public static SceneObject InLowerRightCorner(this SceneObject o) => o.With<LowerRightPlace>(p => p.bossBarHeight = BossBarHeight);

    public static SceneObject WithNoticeBoard(this SceneObject hud) =>
        hud.With<NoticeBoard>(b =>
            (b.margin, b.bossBarHeight, b.nameCardHeight, b.secondLineHeight) = (Margin, BossBarHeight, NameCardHeight, SecondLineHeight));

    /// Turns the object into a notice that keeps clear of other notices. Its paper turns pale in front of a hero whom the notice can't avoid.
    public static Notice AsNotice(this SceneObject o, SceneObject paper, float height, CanvasRect area = null)
    {
        var pale = paper.Add<SeeThrough>(s => (s.group, s.area, s.paleAlpha, s.revealsAll) = (paper.Add<CanvasGroup>(), area != null ? area : o.Get<CanvasRect>(), 0.55f, true));
        return o.Add<Notice>(n => (n.paper, n.height) = (pale, height));
    }

    // ---- hints

    static readonly SceneObject Hint = MakeHint();

    static SceneObject MakeHint()
    {
        var root = Template("Hint").Put(0, Margin + HintHeight / 2, 0, HintHeight, level: 0).With<CanvasGroup>(g => (g.alpha, g.blocksInput) = (0, false));
        var box = root.Add<HintTextUI>();
        var slides = root.Part("Slides")
            .Animated(unscaled: false, ("Idle", new ObjectClip("Idle", 0.1f).Place("", (0, 0, 0))), ("Open", MenuMotions.Slide(0, 24)));
        box.animator = slides.Get<Animator>();
        var paper = slides.Part("Paper").Stretched("hud/hint");
        box.backgroundTransform = paper.Get<CanvasRect>();
        root.AsNotice(slides, HintHeight, box.backgroundTransform).staysPut = true;
        (box.backgroundTransform.Size, box.backgroundWidthOffset, box.textPreferredSizeOffset) = (new(200, HintHeight), 48, 4);
        box.backGroundDecoLeft = paper.Part("Leaf").Put(12, -8, 26, 26, from: 0, level: 1).Turned(-130).Picture("menu/leaf");
        box.backGroundDecoRight = paper.Part("Leaf").Put(-12, 14, 26, 26, from: 1, level: 0).Turned(50).Picture("menu/leaf");

        var row = paper.Part("Content");
        row.Get<CanvasRect>().AnchorAt(0, 0.5f, new(24, 2));
        box.layoutGroup = row.Add<Row>(r => r.gap = 5);
        box.hintImg = Item(row, "Button", 50).Glyph(ActionId.Jump).Get<ChangeImgDependingOnDevice>();
        box.separator = Item(row, "Between", 22).Words(null, 30).Get<Text>();
        box.hintImg2 = Item(row, "Second button", 50).Glyph(ActionId.Jump).Get<ChangeImgDependingOnDevice>();
        box.imageSeparator = Item(row, "Before picture", HintGap).Get<CanvasRect>();
        box.hintAnimatedImageObject = Item(row, "Figure", 62);
        box.hintAnimatedImageSkeleton = box.hintAnimatedImageObject.Part("Skeleton").Put(0, -26, 10, 10).With<SkeletonGraphic>().With<ClipPlayer>()
            .Get<SkeletonGraphic>();
        box.hintAddiotianalImage = Item(row, "Picture", 50).Picture("icons/key").Get<Image>();
        box.prefabFolder = Item(row, "Custom", 50).Get<CanvasRect>();
        box.textSeparator = Item(row, "Before words", HintGap).Get<CanvasRect>();
        var words = row.Part("Words").Put(0, 0, 540, 58).Words("", 28, side: TextAlignment.Left);
        (box.hintText, box.hintLocalize) = (words.Get<Text>(), words.Get<LocalizedText>());
        box.hintAddiotianalImageRight = Item(row, "Right picture", 50).Picture("icons/key").Get<Image>();
        return root;

        static SceneObject Item(SceneObject row, string name, float width) => row.Part(name).Put(0, 0, width, 50).Off();
    }

    // ---- dialogs

    static readonly SceneObject Dialog = MakeDialog();

    static SceneObject MakeDialog()
    {
        var root = Template("Dialog").Put(0, Margin + DialogHeight / 2, DialogWidth, DialogHeight, level: 0)
            .With<CanvasGroup>(g => (g.alpha, g.blocksInput) = (0, false));
        var box = root.Add<StoryTextUI>(s => s.fadeDuration = 0.25f);
        var paper = root.Part("Paper").Stretched("menu/dialog");
        var notice = root.AsNotice(paper, DialogHeight + NameTagHeight);
        (notice.hasPriority, notice.topMargin, notice.patience) = (true, CornerTags.Height - NameTagHeight, 5); // most lines are read before it moves aside
        box.portraitRef = paper.Part("Face").Put(74, 3, 108, 108, from: 0).Portrait(1).Object;
        box.speakerLocalize = paper.Part("Name").Put(250, 4, 230, 54, from: 0, level: 1).Turned(1).Stretched("hud/hint")
            .Part("Words").Inset(18, 12, 18, 8).Words("", 24, Palette.Crimson).Get<LocalizedText>();
        AddDialogText(box, paper.Part("View"));

        var goOn = paper.Part("Go on").Put(-16, 30, 0, 0, from: 1, level: 0).With<CanvasGroup>().Off();
        goOn.Part("Bobs").Part("Button").Put(0, 0, 46, 46).Glyph(ActionId.MenuValidate).Get<CanvasRect>().Pivot = new(1, 0.5f);
        box.continueIndicatorRef = goOn.Animated(unscaled: false, (box.continueIndicatorAnimState, new ObjectClip("Display", 0.8f, loops: true)
            .Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, 1)).Place("Bobs", (0, 0, -2), (0.4f, 0, 4)))).Get<Animator>();
        return root;
    }

    // Room for three lines of text. Ten more can scroll up.
    static void AddDialogText(StoryTextUI box, SceneObject view)
    {
        const float Width = DialogWidth - 190, Line = DialogTextSize * 1.364f;
        view.Put(144 + Width / 2, -3, Width, 3 * Line, from: 0).With<Mask>();
        var words = view.Part("Words").Put(0, -13 * Line / 2, Width, 13 * Line, level: 1).Words("", DialogTextSize, side: TextAlignment.Left).With<Typewriter>();
        (box.textMeshProRef, box.textLocalize, box.testTextTyper) = (words.Get<Text>(), words.Get<LocalizedText>(), words.Get<Typewriter>());
        (box.textMeshProRef.level, box.textMeshProRef.smallestSize) = (VerticalTextAlignment.Top, 0);
        box.textScrollRect = view.Add<ScrollView>(s => (s.content, s.vertical, s.followsSelection) = (words.Get<CanvasRect>(), false, false));
    }

    /// Turns the object into a round medallion, and returns the face on it.
    public static Image Portrait(this SceneObject o, float size) =>
        o.Picture("menu/medallion").Part("Portrait").Put(0, 14 * size, 148 * size, 148 * size).Picture("hud/faces/rasko").Get<Image>();

    // ---- pop-ups

    static readonly SceneObject PopUp = MakePopUp();

    static void PopUps(SceneObject folder)
    {
        PopUpDialogManager.PopUpPresetPosition[] places =
            [Side(0, 1, new(14, -230), PopUpDialogUI.PopUpAnimationType.FromTop),
                Side(1, 0, new(-14, 160), PopUpDialogUI.PopUpAnimationType.FromDown)];
        folder.With<PopUpDialogManager>(m =>
            (m.popUpHandler, m.popUpDialogPrefab, m.preInstiatePopUpPrefabCount, m.presetPosition) = (folder, PopUp, 3, places));

        PopUpDialogManager.PopUpPresetPosition Side(float x, float y, Vector2 offset, PopUpDialogUI.PopUpAnimationType way)
        {
            var column = folder.Part(way.ToString()).With<Row>(r => r.isColumn = true);
            column.Get<CanvasRect>().AnchorAt(x, y, offset);
            return new() { parentPosition = column.Transform, animationType = way, setNewDialogInFirstPos = y == 0 };
        }
    }

    static SceneObject MakePopUp()
    {
        var root = Template("PopUpDialog").Put(0, 0, PopUpWidth, PopUpHeight);
        var box =
            root.Add<PopUpDialogUI>(b =>
                (b.openFromTopTrigger, b.openFromDownTrigger, b.openCustomPositionTrigger, b.closeTrigger, b.timeBeforeUnload) =
                    ("Top", "Down", "Custom", "Close", 0.3f));
        var body = root.Part("Body").With<CanvasGroup>(g => (g.alpha, g.blocksInput) = (0, false));
        body.Part("Paper").Inset(30, 6, 0, 6).Stretched("hud/hint");
        box.portrait = body.Part("Face").Put(48, 2, 92, 92, from: 0).Portrait(0.85f);
        box.dialogText = body.Part("Words").Inset(106, 18, 22, 14).Words("", 25, side: TextAlignment.Left).Get<LocalizedText>();
        box.animator = body.Animated(unscaled: false, ("Hidden", Fades("Hidden", 0, 0)), ("Top", Comes(40)), ("Down", Comes(-40)),
            ("Custom", Comes(0).Scale("", (0, 0.6f, 0.6f, Ease.Overshoot), (0.25f, 1, 1))), ("Close", Fades("Close", 1, 0))).Get<Animator>();
        var graph = box.animator.graph;
        foreach (var state in graph.layers[0].states.Skip(1)) graph.Trigger(state.name).layers[0].FromAny(state.name).When(state.name);
        return root;

        static ObjectClip Comes(float y) => Fades("Open", 0, 1).Place("", (0, 0, y, Ease.Overshoot), (0.25f, 0, 0));
    }

    static ObjectClip Fades(string name, float from, float to) => new ObjectClip(name, 0.25f)
        .Field<CanvasGroup>("", nameof(CanvasGroup.alpha), (0, from), (0.15f, to));
}
