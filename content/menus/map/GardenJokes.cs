namespace Brondelix.Content;

/// Funny little scenes beside the places of the map, for players who look around.
static class GardenJokes
{
    /// Mr Worm peeks out of a bush.
    public static void Worm(SceneObject garden)
    {
        var hole = garden.Part("Worm").Put(40 - 640, 360 - 478, 90, 74).With<Mask>();
        var worm = hole.Part("Peeks").Put(0, -90, 0, 0);
        worm.PieceOn("orchard/worm/body", 0, -38, 0.26f);
        worm.PieceOn("orchard/worm/straw-hat", 0, -38, 0.26f);
        hole.Plays(new ObjectClip("Peek", 9, loops: true)
            .Place("Peeks", (0, 0, -90, Ease.Hold), (2, 0, -90, Ease.Out), (2.25f, 0, 6), (2.4f, 0, 0), (4.4f, 0, 0, Ease.In), (4.55f, 0, -90))
            .Turn("Peeks", (2.4f, 0), (3, 14), (3.7f, -14), (4.3f, 0)));
    }

    /// The miller sneezes, and the sails take it for wind.
    public static void Mill(SceneObject garden)
    {
        var mill = garden.Part("Mill").PutAt(322, 448);
        mill.PieceOn("map/jokes/mill", 0, 0, 0.072f);
        mill.Part("Sails").Put(0, 61, 0, 0).PieceOn("map/jokes/sails", 0, 0, 0.072f);
        JokePiece(mill, "miller", 30, 0, 0.12f);
        JokePiece(mill, "miller-sneezes", 30, 0, 0.12f).Off();
        mill.Plays(new ObjectClip("Grind", 8, loops: true)
            .Turn("Sails", (0, 0, Ease.Linear), (6, -270, Ease.Out), (8, -720))
            .Switch("miller", (0, true), (6, false), (6.9f, true)).Switch("miller-sneezes", (0, false), (6, true), (6.9f, false))
            .Scale("miller", (0, 1, 1, Ease.Hold), (5.2f, 1, 1), (5.9f, 0.9f, 1.2f), (6.9f, 1, 1)));
    }

    /// The snail salutes and slides.
    public static void Seesaw(SceneObject garden)
    {
        var seesaw = garden.Part("Seesaw").PutAt(436, 566);
        seesaw.PieceOn("map/jokes/stump", 0, 0, 0.16f);
        var bough = seesaw.Part("Bough").Put(0, 12, 0, 0);
        var log = bough.Part("Log").Put(0, 0, 132, 20).With<Image>(i => (i.sprite, i.takesPointer) = (Drawings.Art("map/jokes/log"), false));
        log.Name = "Log";
        bough.Part("Snail").Put(0, 0, 0, 0).PieceOn("map/jokes/snail", 0, 7, 0.15f);
        seesaw.Plays(new ObjectClip("Tip", 6, loops: true)
            .Turn("Bough", (0, -10), (1.4f, -10), (2.6f, 10), (4.4f, 10), (5.6f, -10), (6, -10))
            .Place("Bough/Snail", (0, 44, 0), (2.2f, 44, 0, Ease.In), (3.2f, -44, 0, Ease.Hold), (5.2f, -44, 0, Ease.In), (6, 44, 0)));
    }

    /// Five boots stand in a row, and hop one after the other.
    public static void Boots(SceneObject garden)
    {
        var row = garden.Part("Boots").PutAt(540, 612);
        var march = new ObjectClip("March", 4, loops: true);
        foreach (var (i, boot) in new[] { "welly", "clog", "bunny", "duck", "skate" }.Index())
        {
            row.Part(boot).Put(i * 30 - 60, i % 2 * 4, 0, 0).PieceOn("map/jokes/boot-" + boot, 0, 0, 0.11f);
            float start = 0.4f + i * 0.32f;
            march.Place(boot, (0, i * 30 - 60, i % 2 * 4, Ease.Hold), (start, i * 30 - 60, i % 2 * 4, Ease.Out),
                (start + 0.14f, i * 30 - 56, 18, Ease.In), (start + 0.28f, i * 30 - 60, i % 2 * 4))
                .Turn(boot, (0, 0, Ease.Hold), (start, 0), (start + 0.14f, 16), (start + 0.28f, 0));
        }
        row.Plays(march);
    }

    /// Long Fingers borrows a teapot, and brings it back. It was empty.
    public static void Tongs(SceneObject garden)
    {
        // The arm comes from behind the world's name, down to the pot.
        var view = garden.Part("Long Fingers").Put(84 - 640, 360 - 190, 90, 240).With<Mask>();
        var arm = view.Part("Arm").Put(0, 145, 0, 0);
        arm.PieceOn("map/jokes/tail", -1.5f, 108, 0.13f);
        arm.PieceOn("map/jokes/tongs-open", 0, 0, 0.13f);
        arm.PieceOn("map/jokes/tongs", 0, 0, 0.13f).Off();
        view.Part("Pot").Put(0, -76, 0, 0).PieceOn("map/jokes/teapot", 0, 0, 0.17f);
        view.Plays(new ObjectClip("Borrow", 10, loops: true)
            .Place("Arm", (0, 0, 145), (1, 0, 145), (2, 0, -90), (2.3f, 0, -90, Ease.InOut), (3.3f, 0, 145), (6, 0, 145, Ease.InOut), (7.4f, 0, -90), (7.8f, 0, -90),
                (8.6f, 0, 145), (10, 0, 145))
            .Switch("Arm/tongs-open", (0, true), (2.2f, false), (7.6f, true)).Switch("Arm/tongs", (0, false), (2.2f, true), (7.6f, false))
            .Place("Pot", (0, 0, -76, Ease.Hold), (2.3f, 0, -76, Ease.InOut), (3.3f, 0, 159, Ease.Hold), (6, 0, 159, Ease.InOut), (7.4f, 0, -76, Ease.Hold), (10, 0, -76)));
    }

    /// Mr Mash waves from his bath.
    public static void Bath(SceneObject garden)
    {
        var bath = garden.Part("Bath").PutAt(424, 254);
        JokePiece(bath, "mash", 0, 8, 0.2f);
        JokePiece(bath, "mash-waving", 0, 8, 0.2f).Off();
        bath.PieceOn("map/jokes/tub", 0, 0, 0.2f);
        var clip = new ObjectClip("Bathe", 7, loops: true).Switch("mash", (0, true), (4, false), (5.8f, true))
            .Switch("mash-waving", (0, false), (4, true), (5.8f, false))
            .Turn("mash-waving", (4, -6), (4.3f, 6), (4.6f, -6), (4.9f, 6), (5.2f, -6), (5.5f, 6), (5.8f, 0));
        for (int i = 0; i < 3; i++)
        {
            bath.Part("Bubble" + i).Put(0, 0, 0, 0).PieceOn("map/jokes/bubble", 0, 0, 0.12f + 0.03f * i);
            float start = 0.3f + i * 1.1f, x = i * 16 - 16;
            clip.Place("Bubble" + i, (0, x, 30, Ease.Hold), (start, x, 30, Ease.Linear), (start + 2.6f, x + 12, 86))
                .Scale("Bubble" + i, (0, 0, 0, Ease.Hold), (start, 0, 0), (start + 0.4f, 1, 1), (start + 2.5f, 1.1f, 1.1f, Ease.Hold), (start + 2.6f, 0, 0));
        }
        bath.Plays(clip);
    }

    /// A letter pops out of the post tube, and goes back in.
    public static void Post(SceneObject garden)
    {
        var post = garden.Part("Post").PutAt(560, 246);
        post.Part("Letter").Put(0, 0, 0, 0).PieceOn("map/jokes/letter", 0, 0, 0.15f);
        post.Part("Mouth").Put(0, 0, 0, 0).PieceOn("map/jokes/tube", 0, 0, 0.14f, flip: true);
        post.Plays(new ObjectClip("Deliver", 5, loops: true)
            .Scale("Mouth", (0, 1, 1, Ease.Hold), (1, 1, 1), (1.4f, 1.2f, 0.85f), (1.5f, 0.85f, 1.2f), (1.8f, 1, 1), (3.2f, 1, 1),
                (3.3f, 1.15f, 1.15f), (3.6f, 1, 1))
            .Place("Letter", (0, 0, 4, Ease.Hold), (1.5f, 0, 4, Ease.Out), (2.1f, -54, 30, Ease.In), (2.6f, -62, -8), (3, -60, -8, Ease.In), (3.3f, 0, 4))
            .Scale("Letter", (0, 0, 0, Ease.Hold), (1.5f, 0, 0), (1.7f, 1, 1), (3.1f, 1, 1), (3.3f, 0, 0))
            .Turn("Letter", (1.5f, 0), (2.6f, 360)));
    }

    /// A small light that swings on a thread.
    public static void Pendulum(SceneObject garden)
    {
        var pendulum = garden.Part("Pendulum").PutAt(680, 196);
        pendulum.Part("Thread").Put(0, -24, 3, 48).With<Image>(i => (i.color, i.takesPointer) = (Color.Hex("#bff2f4"), false));
        pendulum.PieceOn("orchard/things/glow", 0, -52, 0.24f);
        pendulum.PieceOn("hud/wisp", 0, -52, 0.6f);
        pendulum.Plays(new ObjectClip("Swing", 2.4f, loops: true).Turn("", (0, 24), (1.2f, -24), (2.4f, 24)));
    }

    /// The soup pot opens, and drops of soup fly up.
    public static void Soup(SceneObject garden)
    {
        var table = garden.Part("Supper").PutAt(806, 352);
        JokePiece(table, "pot", 0, 0, 0.13f);
        JokePiece(table, "pot-open", 0, 0, 0.13f).Off();
        var clip = new ObjectClip("Serve", 5, loops: true).Switch("pot", (0, true), (2, false), (4.2f, true))
            .Switch("pot-open", (0, false), (2, true), (4.2f, false))
            .Scale("pot", (0, 1, 1, Ease.Hold), (1.2f, 1, 1), (1.5f, 1.1f, 0.9f), (1.7f, 0.95f, 1.08f), (2, 1, 1));
        for (int i = 0; i < 4; i++)
        {
            table.Part("Drop" + i).Put(0, 0, 0, 0).PieceOn("finds/oil", 0, 0, 0.22f, 180);
            float start = 2.1f + i * 0.3f, x = i * 8 - 12;
            clip.Place("Drop" + i, (0, x, 30, Ease.Hold), (start, x, 30, Ease.In), (start + 1, x, 110))
                .Scale("Drop" + i, (0, 0, 0, Ease.Hold), (start, 1, 1, Ease.Hold), (start + 1, 0, 0));
        }
        table.Plays(clip);
    }

    /// Somebody below sleeps so hard that the cushions breathe.
    public static void Snore(SceneObject garden)
    {
        var bed = garden.Part("Cushion").PutAt(902, 330);
        bed.Part("Breath").Put(0, 0, 0, 0).PieceOn("map/jokes/cushion", 0, 0, 0.13f);
        var clip = new ObjectClip("Snore", 4, loops: true).Scale("Breath", (0, 1, 1), (2, 1.05f, 1.35f), (4, 1, 1));
        for (int i = 0; i < 3; i++)
        {
            bed.Part("Z" + i).Put(0, 0, 30, 30).LightWords(null, 20 + i * 5).Get<Text>().text = "z";
            float start = 2 + i * 0.35f;
            clip.Place("Z" + i, (0, 10, 24, Ease.Hold), (start, 10, 24, Ease.Out), (start + 1.2f, 16 + i * 12, 52 + i * 14))
                .Scale("Z" + i, (0, 0, 0, Ease.Hold), (start, 0, 0), (start + 0.4f, 1, 1), (start + 1.2f, 0, 0));
        }
        bed.Plays(clip);
    }

    /// The clay looks up to see who is there, and doesn't like to be seen.
    public static void Clay(SceneObject garden)
    {
        var pool = garden.Part("Clay").Put(668 - 640, 360 - 588, 90, 34).With<Mask>();
        pool.Part("Rises").Put(0, -40, 0, 0).PieceOn("map/jokes/clay", 0, 0, 0.12f);
        pool.Plays(new ObjectClip("Look", 7, loops: true)
            .Place("Rises", (0, 0, -40, Ease.Hold), (2, 0, -40), (3, 0, -2), (4.6f, 0, -2, Ease.In), (4.8f, 0, -40))
            .Turn("Rises", (3, 0), (3.4f, 5), (3.9f, -5), (4.4f, 0)));
    }

    /// A kiln like a fat hen, which clucks when it is done.
    public static void Hen(SceneObject garden)
    {
        var hen = garden.Part("Hen").PutAt(834, 638);
        JokePiece(hen, "hen-asleep", 0, 0, 0.036f);
        JokePiece(hen, "hen", 0, 0, 0.036f).Off();
        hen.Plays(new ObjectClip("Cluck", 6, loops: true).Switch("hen-asleep", (0, true), (3.6f, false), (5, true))
            .Switch("hen", (0, false), (3.6f, true), (5, false))
            .Scale("hen-asleep", (0, 1, 1), (1.8f, 1.03f, 0.97f), (3.6f, 1, 1))
            .Scale("hen", (3.6f, 1, 1), (3.7f, 0.9f, 1.2f), (3.9f, 1.06f, 0.94f), (4.1f, 1, 1), (4.2f, 0.92f, 1.14f), (4.4f, 1, 1)));
    }

    /// The moon turns round on its cord, and shows that its back isn't painted.
    public static void Moon(SceneObject garden)
    {
        var moon = garden.Part("Moon").PutAt(912, 430);
        moon.Part("Cord").Put(0, 50, 3, 60).With<Image>(i => (i.color, i.takesPointer) = (Color.Hex("#7a4236"), false));
        JokePiece(moon, "moon", 0, 0, 0.085f);
        JokePiece(moon, "moon-back", 0, 0, 0.085f).Off();
        moon.Plays(new ObjectClip("Turn", 6, loops: true).Switch("moon", (0, true), (3.2f, false), (4.8f, true))
            .Switch("moon-back", (0, false), (3.2f, true), (4.8f, false))
            .Scale("moon", (0, 1, 1, Ease.Hold), (3, 1, 1), (3.2f, 0, 1, Ease.Hold), (4.8f, 0, 1), (5, 1, 1))
            .Scale("moon-back", (3.2f, 0, 1), (3.4f, 1, 1), (4.6f, 1, 1), (4.8f, 0, 1)));
    }

    static SceneObject JokePiece(SceneObject on, string name, float x, float y, float size) => on.PieceOn("map/jokes/" + name, x, y, size);
}
