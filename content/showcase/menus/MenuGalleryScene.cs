/*
 * Registers the scene MenuGallery and builds its page on the PlayerUI canvas: a column of tags,
 * three tab sheets and a talk box, in front of an orchard at dusk. Add runs the helpers from top
 * to bottom and hands most of them the same MenuGallery component, which must therefore exist
 * before them. Buttons hold that component and the name of a method to call, while Rows and
 * DialogBox also store widgets in its fields. Options stands apart and wires its sheet to option
 * components of its own.
 */
using Tavik.Visual;
using Brondelix.Content.Puppets;
using static AdditionalMenuData;

namespace Brondelix.Content;

/// Everything that menus are made of, to be tried with pad, keys, mouse and fingers.
public sealed class MenuGalleryScene : ContentPart
{
    const float RowWidth = 606;

    public override void Add(Pack pack) => pack.Scene("MenuGallery", () =>
    {
        Managers.Make();
        Place("AssetBundles").With<StandaloneStart>().With<AssetBundleCustomManager>();
        Dusk();
        // The chain ends with Add, which gives the PlayerUI component and not its scene object,
        // hence ui.Object wherever parts are built below.
        var ui = Place("PlayerUI").With<StandaloneStart>().With<Canvas>(c => c.sortingLayer = 10).With<CanvasScaler>(s => s.fitsWholePage = true).Add<PlayerUI>();
        var page = ui.Object.Page(BackButtonOverrideAndroid.TitleMenuName);
        var gallery = ui.Object.Add<MenuGallery>();
        gallery.page = page;
        page.Part("Veil").Veil(0.5f);
        Tags(page.Hanger("Gallery/Title", 236), gallery);
        // The sheets come in the order of the three terms: 0 is Gallery/Game, 1 is Gallery/Sound,
        // 2 is Gallery/Odds. Moving a term means changing the indexes in the next lines too.
        var sheets = page.Part("Register").Put(-412, 78, 744, 400, from: 1).Falling().TabPages("Gallery/Game", "Gallery/Sound", "Gallery/Odds");
        Rows(sheets[0], gallery);
        Options(sheets[1]);
        MenuGalleryExtras.Fill(sheets[2], RowWidth);
        MenuGalleryExtras.Frame(ui.Object);
        DialogBox(page.Part("Talk").Put(-412, -214, 744, 156, from: 1).Sliding(0, -220), gallery);
        page.Help((ActionId.Move_Vertical, "Gallery/Move"), (ActionId.MenuValidate, "UI_MENU/Choose"));
        OptionsPage.AddTo(ui);
        ui.Object.Add<ShowMenuOnLoadEnd>().menu = page;
        // Rows has already bound a button to OpenConditionalButtonsPage. That binding needs only
        // the component and the method's name, so the page itself can be stored this late.
        gallery.conditionalButtonsPage = ConditionalButtonsPage.AddTo(ui, gallery);
        HudMenus.AddTo(ui);
        ui.additionalMenu = [PlainMap.Entry, .. ui.additionalMenu];         // added in front, because the first entry of a kind is used
    });

    static void Dusk()
    {
        LevelCamera.PlaceFixed("Orchard");
        FarScenery.Sky();
        TextShow.Orchard();
        EngineObject.Copy(Effects.Fireflies(100, 50)).At(0, 0, -1);
    }

    /// <summary>
    /// Both OpenMenu tags share one method and differ only in the number they pass, the menu type
    /// cast to int.
    /// </summary>
    static void Tags(SceneObject column, MenuGallery gallery)
    {
        column.TagButton("Gallery/Ask", icon: "icons/again").Calls(gallery, nameof(gallery.Ask));
        column.TagButton("Gallery/Message", icon: "icons/scroll").Calls(gallery, nameof(gallery.ShowMessage));
        column.TagButton("Gallery/News", icon: "icons/checkpoint").Calls(gallery, nameof(gallery.ShowNotification));
        // This tag gets no call and can't be pressed, so that the locked look can be seen among
        // the others.
        column.TagButton("Gallery/Locked", icon: "icons/lock").Get<Button>().interactable = false;
        column.TagButton("UI_MENU/MoveList", icon: "icons/play").Calls(gallery, nameof(gallery.OpenMenu), (int)AdditionalMenuType.MoveList);
        column.TagButton("UI_MENU/Musician", icon: "icons/options").Calls(gallery, nameof(gallery.OpenMenu), (int)AdditionalMenuType.Musician);
        column.TagButton("Gallery/Map", icon: "icons/map").Calls(gallery, nameof(gallery.OpenMap));
        column.TagButton("UI_MENU/Quit", icon: "icons/door").Calls(gallery, nameof(gallery.AskToQuit));
        column.Get<Row>().gap = 6;
        // Tilts the children by turns, -0.5 for even indexes and 0.5 for odd ones. It must come
        // after the last tag, as a tag added later would stay straight.
        for (int i = 0; i < column.Transform.ChildCount; i++) column.Transform.Child(i).LocalAngle = i % 2 == 0 ? -0.5f : 0.5f;
    }

    static void Rows(SceneObject sheet, MenuGallery gallery)
    {
        var rows = sheet.Part("Rows").Inset(10, 28, 26, 24).AsScrollView(gap: 6, margin: 12);
        rows.ToggleRow("Gallery/Shaking", RowWidth).Get<Toggle>().IsChecked = true;
        var slider = rows.SliderRow("Gallery/Light", RowWidth).Get<Slider>();
        // The value is set while SoundSlider is not yet listening, so this first setting is not
        // reported to it as a change.
        slider.Value = 0.65f;
        // With puts a SoundSlider on the slider's own object and points it back at the slider; Get
        // then fetches it as the target of the call.
        slider.onChanged.Add(new(slider.Object.With<SoundSlider>(s => s.slider = slider).Get<SoundSlider>(), nameof(SoundSlider.OnSliderChanged)));
        gallery.language = rows.DropdownRow("UI_MENU/Language", RowWidth, [.. Languages.All.Select(name => "Languages/" + name)]).Get<Dropdown>();
        rows.ChooserRow<ValueChooser, float>("Gallery/Lives", RowWidth, 3, 5, 9);
        var time = rows.ChooserRow<ValueChooser, float>("Gallery/Time", RowWidth, 75, 150, 600).GetBelow<ValueChooser>(true);
        (time.showAsTime, time.cyclingArray) = (true, false);
        // The two flags were set after ChooserRow had built the row, so the display has to be
        // brought up to date by hand.
        time.UpdateDisplay();
        rows.ToggleRow("Gallery/AutoRun", RowWidth);
        rows.Row<Button>("Gallery/More", RowWidth, 0).Calls(gallery, nameof(gallery.OpenConditionalButtonsPage));
        rows.Row<Button>("Gallery/Toast", RowWidth, 0).Calls(gallery, nameof(gallery.Toast));
        rows.Row<Button>("Gallery/Retell", RowWidth, 0).Calls(gallery, nameof(gallery.TypeSampleText));
    }

    static void Options(SceneObject sheet)
    {
        // With 0 at the other end, the sliders run from one hundredth of the amplitude
        // (10^(-40/20) = 0.01) up to unchanged loudness.
        const float Quietest = -40;             // decibels
        var rows = sheet.Part("Rows").Put(-14, -32, 0, 0).Column(6);
        var sound = sheet.Add<SoundOptions>();
        sound.musicSlider = rows.SliderRow("UI_MENU/Music", RowWidth, Quietest, 0).Get<Slider>();
        sound.sfxSlider = rows.SliderRow("UI_MENU/Sounds", RowWidth, Quietest, 0).Get<Slider>();
        sound.musicSlider.onChanged.Add(new(sound, nameof(sound.OnMusicVolumeChanged)));
        sound.sfxSlider.onChanged.Add(new(sound, nameof(sound.OnSoundsVolumeChanged)));
        var others = sheet.Add<MiscellaneousOptions>();
        others.myLangChooser = rows.ChooserRow<StringValueChooser, string>("UI_MENU/Language", RowWidth, "").GetBelow<StringValueChooser>(true);
        others.autoComboToggle = rows.ToggleRow("UI_MENU/AutoCombo", RowWidth).Get<Toggle>();
        // One press applies both components, sound first. The sliders also report each change, but
        // the language and the auto combo get no listener here and are applied through this
        // button.
        sheet.TagButton("UI_MENU/Apply", icon: "icons/tick").Put(0, 72, 320, 66, level: 0).Calls(sound, nameof(sound.ApplyAllChanges))
            .Calls(others, nameof(others.ApplyAllChanges));
        // Comes last, when the rows are built and their components fetched. Rows has no such call,
        // so the first sheet is the one left showing.
        sheet.Off();
    }

    static void DialogBox(SceneObject box, MenuGallery gallery)
    {
        box.Stretched("menu/dialog");
        box.Part("Speaker").Put(84, 28, 10, 10, 0, 0).ShowsOnCanvas("Pellwin", "Idle", 0.36f);
        // The term is null because the name is written straight into the Text, the same in each
        // language.
        box.Part("Name").Put(380, -30, 440, 34, 0, 1).Words(null, 26, Palette.Crimson, TextAlignment.Left).Get<Text>().text = "Pellwin";
        var line = box.Part("Line").Inset(160, 24, 30, 48).Words(null, 25, side: TextAlignment.Left).With<TextLinkHandler>();
        var text = line.Get<Text>();
        (text.level, text.lineHeight, text.takesPointer) = (VerticalTextAlignment.Top, 0.95f, true);
        gallery.typewriter = line.With<Typewriter>(t => t.unscaled = true).Get<Typewriter>();
    }
}
