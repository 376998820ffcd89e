using Tavik.Visual;

namespace Brondelix.Content;

/// The photo mode: hardly anything covers the picture, and a sheet at the right has everything to dress up a photo with.
static class PhotoPage
{
    const float SheetWidth = 470, RowWidth = 410;
    const int TopPriority = -1;             // the lowest number takes precedence: the photo's look replaces the level's own

    public static void AddTo(PlayerUI ui)
    {
        var page = ui.Object.Part("Photo").Off();
        var mode = ui.photoMode = page.Add<PhotoMode>();
        (mode.moveSpeed, mode.zoomSpeed, mode.maxZoom, mode.rollSpeed) = (0.7f, 0.6f, 100, 0.8f);
        // the view is 96 units wide: at this speed, it stays under the finger that drags it
        (mode.mobileMoveMaxSpeed, mode.mobileMoveMinSpeed, mode.mobileZoomSpeed) = (96, 32, 90);
        (mode.mobileMinZoomDeltaLimit, mode.mobileMinRollDeltaLimit, mode.minRollAngle, mode.maxRollAngle) = (0.001f, 0.1f, -45, 45);
        mode.shareManager = mode.sharer = page.Add<ShareManager>();
        LightSettings(mode, page.Part("Light"));
        FramesAndLogos(mode, page);
        var controls = mode.uiPanel = page.Part("Controls");
        mode.uiCanvasGroup = controls.Add<CanvasGroup>();
        mode.inputPanel = Buttons(mode, controls);
        mode.settingPanel = Settings(mode, controls.Part("Settings").Put(-SheetWidth / 2 - 26, 30, SheetWidth, 540, from: 1).Off());
        TakenPhoto(mode, page.Part("Taken").Off());
    }

    // Exposure and filters, which change the picture itself.
    static void LightSettings(PhotoMode mode, SceneObject light)
    {
        light.Part("Exposure").WithAmbience(a => (a.enableExposure, a.priority) = (true, TopPriority));
        mode.exposureArtSettings = light.GetBelow<ArtSetting>(true);
        mode.artsettingFilters =
        [
            Filter(new("Old photo") { Dark = "#1e1008", Middle = "#9a7a58", Bright = "#fff2d0", Saturation = 0.12f, Contrast = 1.08f }),
            Filter(new("Moonlight") { Dark = "#040a2a", Middle = "#4a64a8", Bright = "#e8f4ff", Saturation = 0.5f, Contrast = 1.05f }),
            Filter(new("Ink") { Dark = "#08060c", Middle = "#7c7a80", Bright = "#ffffff", Saturation = 0, Contrast = 1.35f }),
            Filter(new("Syrup") { Dark = "#2a0a1e", Middle = "#b07848", Bright = "#fffbd8", Saturation = 1.25f, Contrast = 1.05f }),
            Filter(new("Mint") { Dark = "#06201e", Middle = "#5f9a88", Bright = "#f8ffe8", Saturation = 0.75f }),
        ];

        ArtSetting Filter(ColorGrade grade)
        {
            var filter = light.Part(grade.Name).WithAmbience(a => (a.enableLUT, a.priority, a.lutTexture) = (true, TopPriority, grade.MakeTexture())).Object;
            return filter.Off().Get<ArtSetting>();
        }
    }

    // Frames, and logos in front of them.
    static void FramesAndLogos(PhotoMode mode, SceneObject page)
    {
        var frames = page.Part("Frames");
        mode.frameList = [Postcard(frames), Twine(frames), Film(frames)];
        var logos = page.Part("Logos");
        mode.logoList =
        [
            logos.Part("Board").Put(-196, 104, 300, 150, from: 1, level: 0).Picture("title/name").Off(),
            logos.Part("Middle").Put(0, -110, 420, 200, level: 1).Picture("title/name").Off(),
            logos.Part("Seal").Put(110, 104, 132, 132, from: 0, level: 0).Picture("logos/windfall").Off(),
        ];
    }

    static SceneObject Postcard(SceneObject frames)
    {
        const float Edge = 28, Foot = 84, Long = 4000;
        var card = frames.Part("Postcard").Off();
        foreach (float side in new[] { 0f, 1 }) card.Part("Side").Put(0, 0, 2 * Edge, Long, from: side).Plain(Palette.Cream);
        card.Part("Top").Put(0, 0, Long, 2 * Edge, level: 1).Plain(Palette.Cream);
        card.Part("Foot").Put(0, 0, Long, 2 * Foot, level: 0).Plain(Palette.Cream);
        return card;
    }

    static SceneObject Film(SceneObject frames)
    {
        var film = frames.Part("Film").Off();
        foreach (float level in new[] { 0f, 1 }) film.Part("Bar").Put(0, 0, 4000, 172, level: level).Plain(Palette.Night);
        return film;
    }

    static SceneObject Twine(SceneObject frames)
    {
        const float In = 24, Long = 2600;
        var twine = frames.Part("Twine").Off();
        foreach (float side in new[] { 0f, 1 }) twine.Part("Cord").Put(In - 2 * In * side, 0, 12, Long, from: side).Stretched("menu/rope");
        foreach (float side in new[] { 0f, 1 }) twine.Part("Cord").Put(0, In - 2 * In * side, 12, Long, level: side).Turned(90).Stretched("menu/rope");
        foreach (var (from, level, turn) in new[] { (0f, 1f, 45f), (1, 1, -45), (1, 0, -135), (0, 0, 135) })
            twine.Part("Leaf").Put(32 - 64 * from, 32 - 64 * level, 92, 92, from, level).Turned(turn).Picture("menu/leaf");
        return twine;
    }

    static SceneObject Plain(this SceneObject o, Color color) => o.With<Image>(i => (i.color, i.takesPointer) = (color, false));

    static SceneObject Buttons(PhotoMode mode, SceneObject controls)
    {
        var panel = controls.Part("Buttons");
        var help = panel.Help((ActionId.PowerUp_Double_Input_2, "Photo/Zoom"), (ActionId.MenuTriggerLeft, "Photo/Roll"), (ActionId.Heavy_Attack, "Photo/Dress"),
            (ActionId.Select, "Photo/Reset"), (ActionId.MenuCancel, "UI_MENU/Back"))
            .ClickableHint("Photo/Dress", mode, nameof(mode.ShowHidePanel)).ClickableHint("Photo/Reset", mode, nameof(mode.ResetToDefault))
            .ClickableHint("UI_MENU/Back", mode, nameof(mode.GoBack));
        (SignOf(0).gesture, SignOf(1).gesture) = (Drawings.Art("glyphs/touch-spread"), Drawings.Art("glyphs/touch-turn"));
        mode.takePictureButton = panel.TagButton("Photo/Take", 250, 78, "icons/photo", 32).Put(158, 62, 250, 78, from: 0, level: 0).WithoutPressSound()
            .Calls(mode, nameof(mode.CaptureScreenshot));
        mode.takePictureButton.Get<Button>().navigation = NavigationKind.None;
        mode.takePictureButton.Part("Glyph").Put(12, 0, 46, 46, from: 1).Glyph(ActionId.MenuValidate).Get<CanvasRect>().Pivot = new(0, 0.5f);
        return panel;

        ChangeImgDependingOnDevice SignOf(int hint) => help.Transform.Child(hint).Object.GetBelow<ChangeImgDependingOnDevice>(true);
    }

    static SceneObject Settings(PhotoMode mode, SceneObject place)
    {
        var sheet = place.Sliding(SheetWidth, 0).Paper();
        sheet.Part("Board").Put(0, 10, 300, 92, level: 1).Turned(-1).Board("Photo/Dress", 40);
        var rows = sheet.Part("Rows").Put(0, -62, 0, 0).Column(6);
        mode.exposureSlider = rows.SliderRow("Photo/Exposure", RowWidth, 0.4f, 1.8f).Get<Slider>();
        mode.filterValueChooser = Chooser("Photo/Filter");
        mode.filterBlendSlider = rows.SliderRow("Photo/Strength", RowWidth).Get<Slider>();
        mode.frameValueChooser = Chooser("Photo/Frame");
        mode.logoValueChooser = Chooser("Photo/Logo");
        (mode.filterTerm, mode.logoTerm, mode.frameTerm) = ("Photo/Filter", "Photo/Logo", "Photo/Frame");
        mode.noFilterTerm = mode.noLogoTerm = mode.noFrameTerm = "Photo/None";
        (mode.exposureSlider.Value, mode.filterBlendSlider.Value) = (1, 1);
        var camera = rows.TagButton("Photo/ResetCamera", RowWidth - 40, 56, size: 25).WithoutPressSound().Calls(mode, nameof(mode.ResetCameraButton));
        var settings = rows.TagButton("Photo/ResetSettings", RowWidth - 40, 56, size: 25).WithoutPressSound().Calls(mode, nameof(mode.ResetSettingsButton));
        mode.buttonSettings =
            [mode.filterValueChooser.GetAbove<Button>().Object, mode.frameValueChooser.GetAbove<Button>().Object,
                mode.logoValueChooser.GetAbove<Button>().Object, camera, settings];
        mode.advancedSettingsFirstItem = mode.exposureSlider;
        return place;

        StringValueChooser Chooser(string term) => rows.ChooserRow<StringValueChooser, string>(term, RowWidth, "").GetBelow<StringValueChooser>(true);
    }

    // Shows the new photo as a print on a table, with buttons for what to do with it.
    static void TakenPhoto(PhotoMode mode, SceneObject taken)
    {
        mode.showPhotoGroup = taken;
        taken.Part("Veil").Veil(0.72f);
        var print = taken.Part("Print").Put(0, 46, 868, 526).Falling().Turned(-1.2f);
        print.Part("Shadow").Inset(-30, -40, -30, -20).Stretched("menu/glow").Get<Image>().color = new(0.05f, 0.02f, 0.2f, 0.6f);
        print.Part("Paper").Plain(Palette.Cream);
        mode.photoImage = print.Part("Photo").Inset(18, 40, 18, 18).With<Image>(i => (i.keepsAspect, i.takesPointer) = (true, false)).Get<Image>();
        Answer(-390, "Photo/Keep", "icons/tick", nameof(mode.SavePhotoToGallery), ActionId.Heavy_Attack);
        Answer(0, "Photo/Share", "icons/play", nameof(mode.Share), ActionId.MenuValidate);
        Answer(390, "Photo/Discard", "icons/cross", nameof(mode.CancelShowPhoto), ActionId.MenuCancel);

        void Answer(float x, string term, string icon, string method, int action)
        {
            taken.TagButton(term, 250, 72, icon, 28).Put(x + 44, 62, 250, 72, level: 0).WithoutPressSound().Calls(mode, method).Get<Button>().navigation = NavigationKind.None;
            taken.Part("Glyph").Put(x - 86, 60, 46, 46, level: 0).Glyph(action).Get<CanvasRect>().Pivot = new(1, 0.5f);
        }
    }
}
