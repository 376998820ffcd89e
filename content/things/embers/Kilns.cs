namespace Brondelix.Content;

/// Things along the road of the kilns. Each stands on the ground; its origin is the middle of its foot.
public static class Kilns
{
    public const float DoorWidth = 26, DoorHeight = 24, RoofHeight = 46;    // units

    const string ArtPath = "kiln/things/";
    const float Large = 2;                          // scale of the door's drawing, so that the Potman fits through with three heroes on his shoulders

    /// A glazed door under a wall that reaches up to the roofs. Its `MightyBlowSwitchCondition` says when to open it, and its `ClipActivable` does so.
    public static SceneObject Door()
    {
        var leaf = Template("Leaf").Child("Shut", o => o.At(0, -0.2f, 0.5f).Scaled(Large, Large).Drawn(ArtPath + "door-shut"));
        leaf.WithOnOffClips(new ObjectClip("On", 0.4f).Turn("Shut", (0, 0), (0.05f, 1), (0.13f, -1), (0.22f, 0.6f), (0.31f, -0.3f), (0.4f, 0)),
            "Nut_Knock", new ObjectClip("Off", 0), "");
        var door = Template("KilnDoor").OnLayer(Layers.EnemyDamageReceiver)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(DoorWidth - 4, DoorHeight), new(0, DoorHeight / 2), true))
            .Child("Wall", o => o.OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
                .With<BoxCollider>(c => (c.size, c.offset) = (new(DoorWidth - 6, RoofHeight), new(0, RoofHeight / 2))))
            .Child("Over", o => o.OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
                .With<BoxCollider>(c => (c.size, c.offset) = (new(DoorWidth - 6, RoofHeight - DoorHeight - 2), new(0, (RoofHeight + DoorHeight) / 2 + 1))))
            .Child(leaf)
            .Child("Cracked", o => o.At(0, -0.2f, 0.49f).Scaled(Large, Large).Drawn(ArtPath + "door-cracked").Off())
            .Child("Open", o => o.At(0, -0.2f, 0.49f).Scaled(Large, Large).Drawn(ArtPath + "door-open").Off())
            .Child("Eyes", o => o.At(0, -0.2f, 0.48f).Scaled(Large, Large).Drawn(ArtPath + "pot-eyes").Off())
            .Child("Dust", o => o.At(0, 8, -0.2f).Cloud(10, size: 4).Off());
        var opening = new ObjectClip("On", 3).Switch("Leaf", (0, false)).Switch("Cracked", (0, true), (0.35f, false))
            .Switch("Open", (0, false), (0.35f, true)).Switch("Wall", (0, true), (0.35f, false))
            .Switch("Dust", (0, false), (0.3f, true), (1.4f, false)).Switch("Eyes", (0, false), (0.7f, true), (2.8f, false))
            .Scale("Open", (0.35f, 0.9f * Large, 1.06f * Large), (0.5f, 1.03f * Large, 0.98f * Large), (0.65f, Large, Large));
        door.WithOnOffClips(opening, "Rock_Land", new ObjectClip("Off", 0), "");
        return door.With<MightyBlowSwitchCondition>(c => c.onWeakBlow = door.Transform.Find("Leaf").Get<ClipActivable>());
    }

    /// A shelf `height` units over the ground. Its `MightyBlowSwitchCondition` feels the Potman's fist below it, and its `ClipActivable` lets it fall.
    public static SceneObject Shelf(float height)
    {
        var shelf = Template("KilnShelf").OnLayer(Layers.EnemyDamageReceiver)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(10, height + 4), new(0, height / 2 + 2), true))
            .Child("Up", o => o.At(0, height, 0.6f).Scaled(1.3f, 1.3f).Drawn(ArtPath + "shelf-up"))
            .Child("Fallen", o => o.At(0, 0, 0.6f).Scaled(1.3f, 1.3f).Drawn(ArtPath + "shelf-fallen").Off());
        shelf.Child("Rattle", o => o.WithOnOffClips(new ObjectClip("On", 0.3f).Turn("", (0, 0), (0.3f, 0)), "Pot_Rattle", new ObjectClip("Off", 0), ""));
        shelf.WithOnOffClips(new ObjectClip("On", 0.5f).Turn("Up", (0, 0), (0.15f, -14), (0.3f, -8))
            .Place("Up", (0, 0, height), (0.12f, 0, height), (0.3f, 0, 0)).Switch("Up", (0, true), (0.3f, false))
            .Switch("Fallen", (0, false), (0.3f, true)).Scale("Fallen", (0.3f, 1.5f, 0.9f), (0.5f, 1.3f, 1.3f)), "Pot_Break",
            new ObjectClip("Off", 0), "");
        return shelf.With<MightyBlowSwitchCondition>(c => c.onWeakBlow = shelf.Transform.Find("Rattle").Get<ClipActivable>());
    }

    /// A post where a hero gets off the Potman, who is then fresh for the next rider.
    public static SceneObject Post() => Template("KilnPost")
        .Child("Art", o => o.At(0, -0.2f, 0.4f).Scaled(1.3f, 1.3f).Drawn(ArtPath + "post"))
        .Child("Sign", o => o.At(0, 12, -1).Scaled(2.6f, 2.6f))
        .With<HitchingPost>(p => p.sign = p.Transform.Find("Sign").Object);

    /// A pot to lift, throw, and put on a plate. Its origin is its middle.
    public static SceneObject LoosePot()
    {
        var pot = Props.Loose("LoosePot", ArtPath + "shelf-pot", size: 1.05f, thrown: 0.42f, "Pot_Rattle")
            .With<BoxCollider>(c => (c.size, c.Material) = (new(2 * Props.Radius), new() { Name = "Pot", friction = 1.4f, bounce = 0.1f }))
            .FliesWhenStruck<PhysicHittableObject>(speed: 16)
            .With<ComesHome>(c => c.returnFx = FightEffects.Burrow);
        pot.Transform.Find("Art").Object.At(0, -Props.Radius);
        return pot;
    }

    /// Planks from bank to bank, which hang down until activated. The origin is the middle of their top.
    public static SceneObject Bridge(float length)
    {
        const float drawn = 12;                     // units: length of the drawing
        int pieces = (int)MathF.Round(length / drawn);
        float each = length / pieces, half = length / 2;
        var bridge = Template("Bridge").Child("Down", down =>
        {
            down.OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(length + 1, 0.8f), new(0, -0.4f)))
                .With<PlatformEffector>(p => p.arc = 150).With<GroundFXInfo>(g => g.type = "Wood").Off();
            down.Child("Fear", o => o.OnLayer(Layers.LevelDesign)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(length - 6, 10), new(0, 5), true)).With<FrightensBeasts>());
            for (int i = 0; i < pieces; i++) down.Child("Planks", o => o.At(i * each - half, 0, 0.3f).Scaled(each / drawn, 1).Drawn(ArtPath + "bridge"));
        }).Child("Open", open =>
        {
            foreach (int side in new[] { -1, 1 }) open.Child("Half", o => o.At(side * half, 0, 0.3f).Scaled(-side, 1).Drawn(ArtPath + "bridge-open"));
        });
        bridge.WithOnOffClips(new ObjectClip("On", 0.3f).Switch("Down", (0, true)).Switch("Open", (0, false)), "Twig_Creak", new ObjectClip("Off", 0.3f)
            .Switch("Down", (0, false)).Switch("Open", (0, true)), "Twig_Creak");
        return bridge;
    }

    /// A window that bangs in the wind until it is activated.
    public static SceneObject Window()
    {
        var window = Template("WindWindow")
            .Child("Open", o => o.At(0, 0, 0.6f).Scaled(1.6f, 1.6f).Drawn(ArtPath + "wind-window").Sways(degrees: 1.2f, seconds: 0.35f))
            .Child("Shut", o => o.At(0, 0, 0.6f).Scaled(1.6f, 1.6f).Drawn(ArtPath + "wind-window-shut").Off());
        window.WithOnOffClips(new ObjectClip("On", 0.1f).Switch("Open", (0, false)).Switch("Shut", (0, true)), "Thing_Struck",
            new ObjectClip("Off", 0.1f).Switch("Open", (0, true)).Switch("Shut", (0, false)), "Fan_Wave");
        return window;
    }

    /// Its `CollisionSwitchCondition` pulses at each blow of a hero, but not at the Potman's. Activating the wheel makes it wobble.
    public static SceneObject HandWheel()
    {
        var wheel = Template("HandWheel").OnLayer(Layers.EnemyDamageReceiver)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(5, 7), new(0, 3.5f), true))
            .With<CollisionSwitchCondition>(c =>
            {
                (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false);
                (c.options.controllersOnly, c.options.controllerType) = (true, CustomControllerType.Player);
            })
            .Child("Art", o => o.At(0, 4.6f, 0.4f).Scaled(1.4f, 1.4f).Drawn(ArtPath + "hand-wheel"));
        wheel.WithOnOffClips(new ObjectClip("On", 0.5f).Scale("Art", (0, 1.4f, 1.4f), (0.08f, 1.7f, 1.2f), (0.2f, 1.3f, 1.5f), (0.35f, 1.4f, 1.4f)),
            "Thing_Struck", new ObjectClip("Off", 0.2f), "");
        return wheel;
    }
}
