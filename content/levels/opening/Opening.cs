namespace Brondelix.Content;

/// How it all begins, in twelve seconds: somebody takes the light out of the garden, and four neighbours go after him.
public sealed partial class Opening() : Showground("Opening")
{
    const float Told = 12, Curtain = 2;              // seconds; they still run while it falls

    protected override void Make()
    {
        Managers.Make();
        Garden();
        var story = new Storyboard("Story", Told + Curtain);
        story.Camera.Enabled = true;
        story.Camera.Object.With<AudioListener>().With<PlaylistController>();
        story.Object.With<Prologue>(p => (p.story, p.told) = (story.Cutscene, Told));

        Dusk(story);
        LightsGoOut(story);
        TheLastOne(story);
        TheThief(story);
        ColdSoup(story);
        AfterHim(story);
    }

    /// A place on the picture, as things stand there that aren't nearer or further than the play.
    static Vector2 Spot(float x, float y) => new Vector2(x - 960, 540 - y) / Unit;
}
