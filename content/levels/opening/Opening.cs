namespace Brondelix.Content;

/// How it all begins, in twelve seconds: somebody takes the light out of the garden, and four neighbours go after him.
public sealed partial class Opening() : Showground("Opening")
{
    const float StoryTime = 12, CurtainTime = 2;     // seconds of the story, and of the curtain that falls while the neighbours are still running

    protected override void Make()
    {
        Managers.Make();
        Place("No HUD").With<DontLoadUI>();
        Garden();
        var story = new Storyboard("Story", StoryTime + CurtainTime);
        story.Camera.Enabled = true;
        story.Camera.Object.With<AudioListener>().With<PlaylistController>().With<KeepWidth>();
        var prompt = Place("Prompt").With<Canvas>().With<CanvasScaler>().Part("Skip").Put(-190, 126, 320, 60, from: 1, level: 0).With<CanvasGroup>()
            .Stretched("hud/label");
        var gauge = prompt.Part("Gauge").Inset(12, 12, 12, 12)
            .With<Image>(i => (i.color, i.kind, i.fillDirection) = (Palette.Gain.WithAlpha(0.6f), ImageKind.Filled, FillDirection.Right));
        prompt.Part("Words").Inset(16, 8, 16, 8).Words("Videos/Hold", 26);
        story.Object.With<Prologue>(p => (p.story, p.storyDuration, p.prompt, p.gauge) = (story.Cutscene, StoryTime, prompt.Get<CanvasGroup>(), gauge.Get<Image>()));

        Dusk(story);
        LightsGoOut(story);
        LastLightGoesOut(story);
        ThiefShowsHimself(story);
        ColdSoup(story);
        FollowThief(story);
    }

    /// Converts a place on a screen of 1920 x 1080 pixels to units, for things as far from the camera as a level's heroes.
    static Vector2 FromPixels(float x, float y) => new Vector2(x - 960, 540 - y) / PixelsPerUnit;
}
