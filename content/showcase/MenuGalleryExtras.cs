namespace Brondelix.Content;

/// The menu gallery's third sheet and the lights in its corners: things that few menus need.
static class MenuGalleryExtras
{
    const float FadeTime = 3;                   // seconds to fade out and back in

    public static void Fill(SceneObject sheet, float rowWidth)
    {
        var rows = sheet.Part("Rows").Put(0, -32, 0, 0).Column(8);
        var slider = rows.SliderRow("Gallery/Smooth", rowWidth).With<JoystickSlider>(j => j.moveSpeed = 0.01f).Get<Slider>();
        (slider.step, slider.Value) = (0, 0.5f);
        var options = rows.Row<Button>("Pause/Options", rowWidth, 0);
        options.Calls(options.Add<OpenOptionMenu>(), nameof(OpenOptionMenu.Open));
        var saves = rows.Row<Button>("Gallery/Cloud", rowWidth, 0);
        saves.Calls(saves.Add<OpenCloudSaveUI>(), nameof(OpenCloudSaveUI.ShowSelectUI));
        FadeOutAndIn(sheet.Part("Lantern").Put(0, 92, 120, 120, level: 0).Picture("icons/checkpoint"));
        sheet.Off();
    }

    // A clip fades the picture out and back in, by changing a value of the picture's material.
    static void FadeOutAndIn(SceneObject picture)
    {
        picture.Get<Image>().SharedMaterial = new("Dissolve") { Name = "Fading lantern" };
        picture.With<ChangeUIGraphicsMaterialVariable>(c => (c.graphicsTarget, c.shaderPropertyName) = (picture.Get<Image>(), "_Dissolver"))
            .Plays(new ObjectClip("Fades", FadeTime, loops: true)
                .Field<ChangeUIGraphicsMaterialVariable>("", nameof(ChangeUIGraphicsMaterialVariable.floatValue), (0, 0), (FadeTime / 2, 1),
                    (FadeTime, 0)));
    }

    /// Lights that stay in the corners on a screen of any shape.
    public static void Frame(SceneObject gallery)
    {
        var frame = new SceneObject("Frame").With<Canvas>(c => (c.Kind, c.distance, c.sortingLayer) = (CanvasKind.BeforeCamera, 5, 5))
            .With<CanvasScaler>().With<CanvasRatioChange>().With<CameraToCanvas>();
        foreach (var (x, y) in new[] { (0f, 0f), (1, 0), (0, 1), (1, 1) })
            frame.Part("Light").Put(0, 0, 300, 300, x, y).Picture("orchard/things/glow");
        gallery.With<BenchmarkWaiter>(w => w.ToActivate = [frame.Off()]);
    }
}
