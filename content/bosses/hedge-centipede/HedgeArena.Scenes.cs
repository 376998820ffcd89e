using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// Before the fight, the Centipede falls in love with somebody's boots; afterwards he has none left himself.
public sealed partial class HedgeArena
{
    static readonly string[] shoes = ["clog", "sock", "skate", "slipper", "boot", "clog", "sock"];

    SceneObject actor;                                  // plays the Centipede before the fight, until the real one comes
    SceneObject face;                                   // the face that looks on while the tail fights

    /// Places an actor deep in the ground. The actor plays the Centipede until the fight begins. Activating `goes` removes the actor.
    public static (SceneObject actor, Activable goes) Actor(string creature, float x)
    {
        var actor = At("Actor", x, -20, 0.9f).Scaled(-1, 1).Shows(creature);
        Centipede.PutBehindTurf(actor);
        return (actor, Place("He himself comes").Add<LatchActivable>(s => (s.activable, s.activate) = (actor.SwitchedOn(), false)));
    }

    /// The Centipede's thought bubble, with a boot and a heart in it.
    public static SceneObject Thought(float x, float y) => Piece("Thought", "orchard/hedge/thought", x, y, 1, z: -0.4f, flip: true).Off()
        .Child("Boot", o => o.At(2.6f, 4.6f, -0.01f).Scaled(1.2f, 1.2f).Drawn("creatures/centipede/shoe-boot"))
        .Child("Heart", o => o.At(6.4f, 5.6f, -0.02f).Drawn("orchard/hedge/heart"));

    public static SceneObject Piece(string name, string art, float x, float y, float size = 1, float angle = 0, float z = 0.1f, bool flip = false) =>
        At(name, x, y, z).Scaled(flip ? -size : size, size).Turned(angle).Drawn(art);

    Activable CentipedeComes()
    {
        const float opens = 2.6f;                       // second at which the view widens, and the Centipede's front comes in
        var story = new Storyboard("He comes", seconds: 5.6f);
        var march = new SceneObject("March");           // his shells and feet, which march past in front of the bough
        SceneObject In(SceneObject thing)
        {
            thing.Transform.SetParent(march.Transform);
            return thing;
        }

        for (int i = 0; i < 11; i++) In(Piece("Shell", "creatures/centipede/segment", 4 + 5 * i, 10.2f, 1, z: -0.3f - 0.002f * i));
        story.At(0).Show(march).MoveCamera(World(16, 10), width: 44);
        story.At(0.2f, opens - 0.1f).MoveCamera(World(32, 10), width: 44, Ease.Linear);
        for (int i = 0; i < shoes.Length; i++)
        {
            // one of his hundred feet is bare, and stays up
            var foot = In(Foot(i == 5 ? null : shoes[i], 8 + 5 * i));
            var down = foot.Transform.LocalPosition.Flat();
            foot.At(down.X, down.Y + 6, foot.Transform.LocalPosition.Z);
            float at = 0.25f + 0.27f * i;
            story.At(at, at + 0.14f).Move(foot, i == 5 ? down + new Vector2(0, 3.4f) : down, Ease.In).Sound(i == 5 ? "Centipede_Leaves" : "Centipede_March");
        }

        var thought = Thought(23, 17);
        march.Off();
        story.At(opens).Hide(march).Show(actor).MoveCamera(World(0, 12), width: 88).Play(actor, "Idle");
        story.At(opens, opens + 0.5f).Move(actor, World(30, 0), Ease.Out).Sound(Creature.SoundOf("centipede", Cry.Arrival));
        story.At(3.3f).Play(actor, "Joke");
        story.At(3.7f).Show(thought).Sound("Bluebell_Ring");
        story.At(5.4f).Hide(thought);
        return story.Trigger(there: 0, back: 1.5f);
    }

    // Makes one of the centipede's feet, from thigh, shin and shoe. A raised foot goes up behind the centipede's belly.
    static SceneObject Foot(string shoe, float x)
    {
        const float unit = 40;                          // drawing units in one unit of the world
        return At("Foot", x, 6.6f, -0.2f).Scaled(1.2f, 1.2f)
            .Child("Thigh", o => o.At(0, 0, 0.02f).Drawn("creatures/centipede/thigh"))
            .Child("Shin", o => o.At(0, -66 / unit, 0.01f).Drawn("creatures/centipede/shin"))
            .Child("Shoe", o => o.At(0, -158 / unit).Drawn(shoe is null ? "orchard/hedge/toes" : "creatures/centipede/shoe-" + shoe));
    }

    Activable CentipedeLeaves()
    {
        var story = new Storyboard("He goes", seconds: 5.4f);
        var hedge = At("Hedge", 40, 38, -0.2f).Off().Scaled(1.5f, 1.5f)
            .Child("Box", o => o.Scaled(1.2f, 1.2f).Drawn("creatures/centipede/hedge-box"))
            .Child("Hen", o => o.At(5.6f, 0.6f, 0.01f).Drawn("creatures/centipede/hedge-hen"))
            .Child("Ball", o => o.At(-5, 0, 0.01f).Drawn("creatures/centipede/hedge-balls"));
        foreach (float x in new[] { -5.5f, -3.4f, -1.4f, 0.8f, 3, 5.2f })
            hedge.Child("Bare foot", o => o.At(x, -0.9f, 0.02f).Scaled(0.5f, 0.5f).Drawn("orchard/hedge/toes"));
        var eyes = Piece("Eyes", "orchard/hedge/eyes-1", 40, 7.2f, 1.7f, z: -0.3f).Off();
        story.At(0).Show(face).MoveCamera(World(26, 12), width: 62);
        // a hedge slips off the Centipede's back, and lands right in front of him
        story.At(0.7f).Show(hedge);
        story.At(0.7f, 1.1f).Move(hedge, World(40, 3.4f), Ease.In);
        story.At(1.1f).Sound("Centipede_Stamp");
        for (int i = 0; i < 9; i++)
        {
            float at = 0.1f + 0.12f * i;
            var shoe =
                Piece("Boot of his", "creatures/centipede/shoe-" + shoes[i % shoes.Length], 10 + 1.7f * (i * 4 % 9), 30, 0.5f, 40 * i, -0.05f * i / 9)
                .Off();
            story.At(at).Show(shoe);
            story.At(at, at + 0.5f).Move(shoe, World(10 + 1.7f * (i * 4 % 9), 0.8f + 0.5f * (i / 3)), Ease.In).Sound("Centipede_March");
        }

        // he hides behind the hedge, with only his eyes and feet showing, and sneaks off
        story.At(1.2f).Play(face, "Tired").Sound(Creature.SoundOf("centipede", Cry.Beaten));
        story.At(1.2f, 2.6f).Move(face, World(41, -22), Ease.In);
        story.At(2.6f).Hide(face).Show(eyes);
        foreach (var (from, until, x) in new[] { (3f, 3.8f, 7f), (4.3f, 5.4f, 9f) })
            foreach (var thing in new[] { hedge, eyes }) story.At(from, until).MoveBy(thing, new(x, 0)).Sound("Centipede_Leaves");
        return story.Trigger(there: 1.5f, back: 1.5f);
    }
}
