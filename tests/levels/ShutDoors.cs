using static Bot;
using static Thumbs;

/// Doors that open only once something has been done, perhaps in another part of the level, and walls that nobody can climb alone.
public class ShutDoors : GameTest
{
    const float Sky = 900;                          // units: above all storeys

    [Theory]
    [InlineData("Orchard", 50, 57), InlineData("Orchard", 605, 610)]
    [InlineData("Meadow", 452, 462), InlineData("Meadow", 494, 504), InlineData("Meadow", 522, 534), InlineData("Meadow", 588, 598), InlineData("Meadow", 632, 642), InlineData("Meadow", 676, 686)]
    [InlineData("Bough", 398, 410), InlineData("Bough", 636, 648)]
    [InlineData("Bench-1", 425, 440), InlineData("Bench-1", 82, 68, 90f), InlineData("Bench-2", 684, 692, 80f)]
    [InlineData("Lights", 34, 42, 20f), InlineData("Supper", 312, 302, 60f, 22f), InlineData("Clay", 682, 690, 72f)]
    [InlineData("Orchard", 940, 946), InlineData("Bench-1", 90, 98, 30f), InlineData("Panes", 462, 468, 150f), InlineData("Panes", 158, 166, 60f), InlineData("Panes", 660, 668, 160f), InlineData("Panes", 880, 888, 160f), InlineData("Bench-1", 390, 380, 90f), InlineData("Supper", 532, 538, 20f), InlineData("Clay", 102, 110), InlineData("Clay", 258, 266, 40f), InlineData("Clay", 750, 760, 72f), InlineData("MFBoss", 424, 430, 60f)]
    [InlineData("Kiln", 690, 704, 20f), InlineData("Kiln", 655, 634, 20f), InlineData("Kiln", 408, 390, 20f), InlineData("Kiln", 84, 66, 20f)]
    public void A_hint_tells_players_who_lean_on_a_door_how_to_open_it(string level, float from, float door, float under = Sky, float within = 11)
    {
        var bot = Open(level, from, under);
        string told = null;
        float after = 0;
        for (; told == null && after < within; after += (float)Frame)
        {
            bot.Thumbs.Hold(after < 1 ? door > from ? Buttons.Right : Buttons.Left : Buttons.None);
            GameLoop.RunFrame(Frame);
            if (after > 1 && PlayerUI.Current.HintActive) told = PlayerUI.Current.hintText.NewestHint.Name;
        }
        Assert.NotNull(told);
    }

    /// The bot hops against the wall again and again.
    [Theory, InlineData("Panes", 464, 172), InlineData("Bench-1", 92, 27)]
    public void Nobody_climbs_a_smooth_wall(string level, float from, float top)
    {
        var bot = Open(level, from);
        for (int frame = 0; frame < 480; frame++)
        {
            bot.Thumbs.Hold(Buttons.Right | (frame % 20 < 14 ? Buttons.Jump : Buttons.None));
            GameLoop.RunFrame(Frame);
            Assert.True(bot.Place.Y < top - 4, $"He is at {bot.Place}");
        }
    }

    /// The first case is the level's first draught. The second is the draught for heroes who didn't get onto the rising cans.
    [Theory, InlineData(82, 20, 84, 46), InlineData(312, 90, 318, 128)]
    public void Holding_the_second_jump_in_a_draught_reaches_the_next_step(float from, float under, float step, float top)
    {
        var bot = Open("Panes", from, under);
        for (int frame = 0; frame < 600 && !IsUp(); frame++)
        {
            bot.Thumbs.Hold(frame % 300 is < 10 or > 16 ? Buttons.Jump | (bot.Place.Y > top + 2 ? Buttons.Right : Buttons.None) : Buttons.None);
            GameLoop.RunFrame(Frame);
        }
        Assert.True(IsUp(), $"He is at {bot.Place}");

        bool IsUp() => bot.Place.X > step + 1 && bot.Place.Y > top - 1;
    }

    /// The bot jumps on the way to the glass, and then keeps leaning against it.
    [Fact]
    public void The_cranks_draught_also_lifts_a_hero_who_leans_on_the_glass()
    {
        var bot = Open("Panes", 448, 135);
        Steps[] way = [Tap(Buttons.Left, 4), Tap(Buttons.Strike, 8), Hold(Buttons.Right, 30), Hold(Buttons.Right | Buttons.Jump, 12), Hold(Buttons.Right, 12),
            Until(() => bot.Place is { X: > 471, Y: > 171 }, Buttons.Right | Buttons.Jump)];
        Bot.Play([bot], _ => way, 6);
    }

    /// One player waits at the door, while another goes back and stays 10 seconds at each part of the riddle.
    [Theory]
    [InlineData("Orchard", 605, new[] { 592f, 556, 510 }), InlineData("Bench-1", 438, new[] { 355f, 335 }), InlineData("Bench-2", 686, new[] { 648f, 624 }, 80f), InlineData("Clay", 684, new[] { 655f, 627 }, 72f)]
    [InlineData("Bough", 642, new[] { 560f, 505 }), InlineData("Meadow", 458, new[] { 350f, 320 }), InlineData("Supper", 312, new[] { 330f, 436 }, 60f), InlineData("Kiln", 77, new[] { 107f, 147, 175 }, 20f)]
    public void The_camera_pulls_nobody_away_from_a_doors_riddle(string level, float door, float[] parts, float under = Sky)
    {
        Input.Plug(new Pad("One"));
        Bot first = Open(level, door, under), friend = new(1, new(new Pad("Two")));
        Input.Plug(friend.Thumbs.Pad);
        Playthrough.Join(friend);
        GameLoop.RunFor(5, Frame);
        float x = first.Place.X;
        foreach (float part in parts)
        {
            for (; MathF.Abs(part - x) > 0.5f; GameLoop.RunFrame(Frame)) SetOver(x += 0.5f * MathF.Sign(part - x));
            for (float time = 0; time < 10; time += (float)Frame)
            {
                GameLoop.RunFrame(Frame);
                Assert.True(MathF.Abs(first.Place.X - part) < 20, $"carried off from {part} to {first.Place} after {time:0.0} s");
            }
        }

        void SetOver(float at)
        {
            Physics.RayCast(Brondelix.Content.LevelPart.World(at, 0) with { Y = under }, -Vector2.UnitY, 2 * Sky, LayerMask.Of(Layers.Ground), out var hit, triggers: false);
            first.Hero.SetPosition((hit.Point + 2 * Vector2.UnitY).WithZ(0));
        }
    }
}
