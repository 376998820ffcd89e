namespace Brondelix.Content;

/// Bells for heroes to strike, and berries that light up to show what heroes have done so far.
/// Each hangs by its top, and has a `ClipActivable` that a level switches on and off.
public static class Signals
{
    static readonly Color UnlitColor = Color.Hex("#a9b4f0");

    /// Shines while it is activated.
    public static SceneObject Berry()
    {
        var berry = Template("Berry").Child("Art", o => o.At(0, 0, 0.3f).Drawn("finds/bulb", UnlitColor))
            .Child("Glow", o => o.At(0, -1.4f, 0.29f).Scaled(0, 0).Glows());
        berry.WithOnOffClips(
            new ObjectClip("On", 0.4f).Tint("Art", (0, Color.White)).Scale("Glow", (0, 0, 0), (0.12f, 1.6f, 1.6f), (0.4f, 0.8f, 0.8f)), "",
            new ObjectClip("Off", 0.2f).Tint("Art", (0, UnlitColor)).Scale("Glow", (0, 0.8f, 0.8f), (0.2f, 0, 0)), "");
        return berry;
    }

    /// Each blow sets off the bell's `CollisionSwitchCondition`. The bell swings for as long as it is activated.
    public static SceneObject Bluebell()
    {
        var bell = Template("Bluebell").OnLayer(Layers.EnemyDamageReceiver)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(4, 7), new(0, -3), true))
            .With<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false))
            .Child("Art", art => art.At(0, 0, 0.3f).Drawn("finds/bluebell").Child("Glow", o => o.At(0, -2.6f, 0.01f).Glows().Off()));
        bell.WithOnOffClips(
            new ObjectClip("On", 0.44f, true).Switch("Art/Glow", (0, true)).Turn("Art", (0, 0), (0.11f, 26), (0.33f, -26), (0.44f, 0)), "Bluebell_Ring",
            new ObjectClip("Off", 0.3f).Switch("Art/Glow", (0, false)).Turn("Art", (0, 9), (0.3f, 0)), "");
        return bell;
    }

    /// A bell that players can see from afar. Each blow sets off its `CollisionSwitchCondition`. The bell rings for as long as it is activated.
    public static SceneObject DozingBell()
    {
        var bell = Template("DozingBell").OnLayer(Layers.EnemyDamageReceiver)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(5, 5.5f), new(0, -2.4f), true))
            .With<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false))
            .Child("Art", art => art.At(0, 0, 0.3f).Child("Asleep", o => o.Drawn("statues/bell").With<Sway>(s => (s.degrees, s.seconds) = (3, 2.6f)))
                .Child("Ringing", o => o.Turned(20).Drawn("statues/bell-ringing").Off()));
        bell.WithOnOffClips(
            new ObjectClip("On", 0.5f, true).Switch("Art/Asleep", (0, false)).Switch("Art/Ringing", (0, true))
            .Turn("Art", (0, 0), (0.12f, 28), (0.37f, -28), (0.5f, 0)), "Bluebell_Ring",
            new ObjectClip("Off", 0.3f).Switch("Art/Asleep", (0, true)).Switch("Art/Ringing", (0, false)).Turn("Art", (0, 9), (0.3f, 0)), "");
        return bell;
    }
}
