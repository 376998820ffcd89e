namespace Brondelix.Content;

// Things that stay on the ground, upright or readable while something else moves them.
public sealed partial class Toolshed
{
    Action[] FollowingStations => [Shadows, FairWheel, TurnedSign, BoxedHill];

    /// A lantern moves to and fro over a hill, and its shadow climbs the hill.
    void Shadows()
    {
        float x = Station(64, "A shadow", "it climbs the hill") + 14;
        land[^1].AddRange([(x + 6, 0), (x + 14, 5), (x + 20, 5), (x + 28, 0)]);
        var lantern = Moving(Drawn("Lantern", x, 14, "orchard/things/lantern"), new(34, 0), seconds: 4, wait: 0.5f);
        At("Shadow", x, 0, -0.7f).Child("Art", o => o.Scaled(1.5f, 1.5f).Drawn("orchard/things/shadow"))
            .With<FollowGround>(f => (f.raycastOrigin, f.maxDist, f.maxAngle, f.offset) = (lantern.Transform, 40, 40, new(0, 0.2f, 0)));
    }

    /// The two lanterns stay upright, the two pots turn over with the wheel.
    void FairWheel()
    {
        const float radius = 8;
        float x = Station(56, "A fair wheel", "two stay upright") + 24;
        var wheel = At("Wheel", x, 14, 0.5f).With<ClipPlayer>(p => p.clip = new ObjectClip("Turn", 8, true).Turn("Rim", (0, 0), (8, 360)));
        var rim = new SceneObject("Rim", wheel.Transform);
        for (int i = 0; i < 4; i++)
        {
            bool isUpright = i % 2 == 0;
            var place = Angles.ToDirection(90 * i) * radius;
            rim.Child("Seat", seat => seat.At(place.X, place.Y).Child("Cabin", o =>
            {
                o.Drawn(isUpright ? "orchard/things/lantern" : "grabs/pot").Scaled(0.8f, 0.8f);
                if (isUpright) o.With<FollowPositionOfParent>(f => f.timeBeforeDetach = 0.1f);
            }));
        }
    }

    /// Both signs are mirrored again and again; one keeps its words readable.
    void TurnedSign()
    {
        float x = Station(52, "Mirrored", "one can be read") + 18;
        foreach (bool isReadable in new[] { true, false })
            At("Turning sign", isReadable ? x : x + 16, 8, 0.5f)
                .With<ClipPlayer>(p => p.clip = new ObjectClip("Mirror", 3, true)
                    .Scale("Board", (0, 1.5f, 1.5f), (1.4f, 1.5f, 1.5f), (1.5f, -1.5f, 1.5f), (2.9f, -1.5f, 1.5f), (3, 1.5f, 1.5f)))
                .Child("Board", board => board.Drawn("grabs/crate").Child("Words", words =>
                {
                    words.At(0, 0, -0.1f).With<Text>(t => (t.text, t.size, t.color) = ("PEEL", 1.2f, Color.Hex("#fff3cf")));
                    if (isReadable) words.With<FollowParentSign>();
                }));
    }

    /// A bridge that was drawn as a line and then turned into a row of boxes.
    void BoxedHill()
    {
        float x = Station(56, "Boxes", "a bridge to cross") + 12;
        Vector2[] arch = [new(0, 0), new(6, 5), new(14, 8), new(22, 5), new(28, 0)];
        for (int i = 1; i < arch.Length; i++)
        {
            var (middle, way) = ((arch[i - 1] + arch[i]) / 2, arch[i] - arch[i - 1]);
            At("Plank", x + middle.X, middle.Y - 0.6f, 0.4f).Turned(Angles.OfDirection(way)).Scaled(way.Length() / Planks.Width, 0.7f)
                .Drawn("orchard/things/swing");
        }
        At("Arch", x).OnLayer(Layers.Ground).With<GroundFXInfo>(g => g.type = "Wood").With<EdgeCollider>(e => e.points = arch)
            .With<EdgeToBoxCollider>(e => e.thickness = 1).Get<EdgeToBoxCollider>().ToBoxes();
    }
}
