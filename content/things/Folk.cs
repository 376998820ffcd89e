namespace Brondelix.Content;

/// Characters who live along the way and are only there to be looked at. Each sits on the ground, behind the players.
public static class Folk
{
    const float BehindZ = 0.2f;

    /// Shows a text over a character's head while the switch is on.
    public static void Says(string term, float x, float y, Switch when) =>
        when.Then(LevelPart.At(term, x, y, -1)
            .With<Text>(t => (t.size, t.color, t.outlineColor, t.outlineWidth, t.wraps) = (2.3f, Color.Hex("#fff3d0"), Color.Hex("#3a1840"), 0.22f, false))
            .With<LocalizedText>(t => t.Term = term).With<StaysBelowPanels>(b => (b.height, b.panelShare) = (3, 0.19f)).SwitchedOn());

    /// When activated, he wakes and breathes in; when deactivated, he blows to the left and falls asleep again.
    public static SceneObject Gooseberry()
    {
        var folk = Template("Gooseberry").Child("Body", body => body.At(0, 0, BehindZ)
                .Child("Asleep", o => o.Drawn("folk/gooseberry-asleep").Sways(degrees: 4, seconds: 3))
                .Child("Awake", o => o.Drawn("folk/gooseberry-breathing-in").Sways(degrees: 2.5f, seconds: 0.22f).Off())
                .Child("Blowing", o => o.Drawn("folk/gooseberry-blowing").Off()))
            .Child("Breath", o => o.At(-3, 3).Cloud(8, size: 2.4f).Off());
        var breathingIn = Faces(new("On", 9), "Awake").Switch("Breath", (0, false))
            .Scale("Body", (0, 0.8f, 1.3f), (0.25f, 1, 1), (3.5f, 1.45f, 1.35f), (9, 1.9f, 1.7f));
        var blowing = Faces(new("Off", 1.3f), "Blowing", until: 0.9f).Switch("Breath", (0, true), (1.2f, false))
            .Scale("Body", (0, 1.7f, 1.5f), (0.25f, 1.2f, 0.7f), (0.9f, 1.15f, 0.75f), (1.3f, 1, 1));
        folk.WithOnOffClips(breathingIn, "", blowing, "");
        return folk;

        static ObjectClip Faces(ObjectClip clip, string face, float until = 99)
        {
            foreach (string each in new[] { "Asleep", "Awake", "Blowing" }) clip.Switch("Body/" + each, (0, each == face), (until, each == "Asleep"));
            return clip;
        }
    }

    /// He takes his bath in the thorns.
    public static SceneObject Chestnut() => Template("Chestnut")
        .Child("Arm", o => o.At(2.2f, 2, BehindZ + 0.01f).Child("Brush", brush => brush.Drawn("folk/brush").Sways(degrees: 16, seconds: 0.55f)))
        .Child("Body", o => o.At(0, 0, BehindZ).Drawn("folk/chestnut").Sways(degrees: 4, seconds: 1.1f))
        .Child("Duck", o => o.At(-5.4f, 0.6f, BehindZ).Drawn("folk/duck").Sways(degrees: 12, seconds: 1.7f))
        .Child("Bubbles", o => o.At(0, 4, BehindZ + 0.02f).With<ParticleSystem>(p =>
        {
            (p.shape, p.shapeSize, p.rate) = (ParticleShape.Box, new(5, 1, 0), 1.6f);
            (p.lifetime, p.prewarmed, p.duration) = (new(3, 6), true, 6);
            (p.startSpeed, p.startSize) = (new(3, 5), new(0.8f, 2));
            (p.wander, p.wanderPeriod, p.sprites) = (new(2, 0.5f, 0), 2, [Drawings.Art("folk/bubble")]);
        }));

    /// She knits wherever she is carried. Her scarf piles up beside her: if it hung down, it would look like a rope to climb.
    public static SceneObject Radish() => Template("Radish").Child("Body", o => o.At(0, 0, BehindZ).Drawn("folk/radish"))
        .Child("Scarf", o => o.At(0, 0, BehindZ - 0.01f).Drawn("folk/scarf"))
        .Child("Left", o => o.At(-1.1f, 0.9f, BehindZ - 0.02f).Turned(28).Child("Needle", Needle))
        .Child("Right", o => o.At(1.1f, 0.9f, BehindZ - 0.03f).Turned(152).Child("Needle", Needle));

    static void Needle(SceneObject o) => o.Drawn("folk/needle").Sways(degrees: 14, seconds: 0.32f);

    /// A jury of three. When activated, each of them holds up a card with a mark; the third takes his time.
    public static SceneObject Peas()
    {
        var peas = Template("Peas").Child("Pod", o => o.At(0, 0, BehindZ).Drawn("folk/peas").Sways(degrees: 1.5f, seconds: 2.4f));
        var marking = new ObjectClip("On", 2.6f);
        foreach (var (mark, x, time) in new[] { ("ten", -3.2f, 0.3f), ("nine", 0, 0.8f), ("two", 3.2f, 2.1f) })
        {
            peas.Child(mark, o => o.At(x, 2.6f, BehindZ + 0.01f).Turned(-2 * x).Scaled(0, 0).Drawn("folk/card-" + mark));
            marking.Scale(mark, (time, 0, 0), (time + 0.15f, 1, 1.35f), (time + 0.35f, 1.05f, 1.05f));
        }
        peas.WithOnOffClips(marking, "", new ObjectClip("Off", 0), "");
        return peas;
    }

    /// An owl in its hollow. The first activable wakes it; at the second it has had enough of the light and puts on sunglasses.
    public static (Activable woken, Activable dazzled) Owl(float x, float y, float depth)
    {
        var owl = LevelPart.Put(Template("Owl").Child("Hollow", o => o.At(0, 0, depth).Drawn("greattree/hollow"))
            .Child("Asleep", o => o.At(0, 0, depth - 0.01f).Drawn("folk/owl-asleep"))
            .Child("Woken", o => o.At(0, 0, depth - 0.02f).Drawn("folk/owl-woken").Off())
            .Child("Glasses", o => o.Plays(new ObjectClip("PutOn", 1.1f).Place("Art", (0, 0, 7.5f), (0.9f, 0, 3.7f), (1.1f, 0, 3.9f)))
                .Child("Art", art => art.At(0, 7.5f, depth - 0.03f).Drawn("folk/sunglasses"))), x, y).Transform;
        return (owl.Find("Woken").Object.SwitchedOn(), owl.Find("Glasses").Object.SwitchedOn());
    }
}
