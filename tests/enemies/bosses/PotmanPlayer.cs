using Brondelix.Content.Puppets;
using static Bot;
using static Thumbs;

/// A player who watches the Potman's poses. He attacks from behind, jumps over dust, stands on a drawer during spins, and strikes when the Potman sees stars.
public sealed class PotmanPlayer(Bot bot, float middle = 150, float ground = 0)
{
    const float Drawer = 38, DrawerTop = 10;                    // units from the middle to a drawer; units from the ground to its top
    const float Reach = 5;                                      // units to either side within which a blow hits the Potman
    const float ReactionTime = 0.25f;                           // seconds until the player has understood a pose

    string pose = "";
    float poseSince;

    // Looked up each time, because each try has its own `BossFight`: a beaten player comes back at the lantern, and goes in again.
    static BossFight fight => Scenes.FindFirst<BossFight>();

    public Steps Answer()
    {
        while (fight == null || !fight.IsWon)
            foreach (var held in bot.Hero == null || fight == null ? [Buttons.None] : fight.CurrentStep < 0 ? [Buttons.Right] : Choose()) yield return held;
    }

    AI2DController Potman => fight.Boss as AI2DController;

    float Height => PlaceOf(Potman).Y - ground;

    float To(float x) => x - bot.Place.X;

    static Buttons Toward(float way) => way > 0 ? Buttons.Right : Buttons.Left;

    string Seen()
    {
        string now = Potman.customAnimator.currentAnimName;
        if (now == "LightHit") now = pose;
        if (now != pose) (pose, poseSince) = (now, Clock.Now);
        return Clock.Now - poseSince > ReactionTime ? pose : "";
    }

    Steps Choose()
    {
        if (Potman == null || Potman.IsDead) return fight.CurrentStep == 2 ? GoTo(middle - 12) : StrikePiece();
        if (Potman.IsIn(EnemyReconstruction.StateName)) return [Buttons.None];
        if (IsDustNear(10)) return Hold(Buttons.Jump, 14);
        return fight.CurrentStep switch
        {
            0 => FromBehind(),
            1 => FromBelow(),
            _ => WhenHeIsDizzy(),
        };
    }

    Steps GoTo(float x) => MathF.Abs(To(x)) < 2 ? [Buttons.None] : [Toward(To(x))];

    // Strikes the nearest piece that has fallen off the Potman, to get the pips and lights out of it.
    Steps StrikePiece()
    {
        var piece = Scenes.FindAll<ReconstructionItem>().MinBy(each => MathF.Abs(To(PlaceOf(each).X)));
        float way = piece == null ? 0 : To(PlaceOf(piece).X);
        return MathF.Abs(way) > Reach ? [Toward(way)] : Strike(Toward(way));
    }

    bool IsDustNear(float near) => bot.Hero.IsGrounded && Scenes.FindAll<DamageTrigger>().Any(each => each.Name is "Left" or "Right" && MathF.Abs(To(PlaceOf(each).X)) < near
        && Sign(To(PlaceOf(each).X)) == (each.Name == "Left" ? 1 : -1));

    Steps FromBehind()
    {
        float facing = Potman.GetSpriteDirection(), x = PlaceOf(Potman).X, back = x - facing * 6;
        if (MathF.Abs(back - middle) > 45) back = x;
        if (facing * To(x) < 2 || MathF.Abs(To(back)) > 4) return [Toward(To(back))];
        return Strike(Toward(To(x)));
    }

    Steps FromBelow()
    {
        float way = To(PlaceOf(Potman).X);
        var pot = Scenes.FindAll<ReturnableShot>().FirstOrDefault(each => each.Name.StartsWith("KickedPot") && MathF.Abs(To(PlaceOf(each).X)) < 9 && MathF.Abs(PlaceOf(each).Y - bot.Place.Y - 3) < 6);
        if (pot != null) return Strike(Toward(To(PlaceOf(pot).X)));
        if (IsLeaping) return Height > 2 ? Hold(Toward(Escape(way)), 6) : MathF.Abs(way) < 12 ? [Toward(Escape(way))] : [Buttons.None];
        if (Seen() == "Stunned") return MathF.Abs(way) > Reach ? [Toward(way)] : Strike(Toward(way));
        if (MathF.Abs(way) > Reach) return [Toward(way)];
        return UntilHeHops([.. Hold(Buttons.Jump | Toward(way), 16), .. Hold(Toward(way), 2), .. Hold(Buttons.Jump, 10), .. Hold(Buttons.Strike, 3), .. Hold(Buttons.None, 10), .. Hold(Buttons.Strike, 3), .. Hold(Buttons.None, 10)]);
    }

    // The Potman crouches, leaps, and comes down where the player stood at the start of the leap.
    bool IsLeaping => Seen() == "Lunge" && Clock.Now - poseSince < 1.6f;

    // Returns the direction in which the player must run. Near an end of the arena, he runs to the middle.
    // Elsewhere, he runs under the Potman if the Potman is high up, or else away from the Potman.
    float Escape(float way) => MathF.Abs(bot.Place.X - middle) > 34 ? middle - bot.Place.X : Height > 2 && MathF.Abs(way) > 3 ? way : -way;

    Steps UntilHeHops(Steps steps)
    {
        foreach (var held in steps)
        {
            if (bot.Hero == null || Potman == null || IsLeaping) yield break;
            yield return held;
        }
    }

    Steps WhenHeIsDizzy()
    {
        float way = To(PlaceOf(Potman).X);
        if (Seen() == "Stunned") return MathF.Abs(way) > Reach ? [Toward(way)] : Strike(Toward(way));
        float drawer = middle + (bot.Place.X > middle ? Drawer : -Drawer);
        if (bot.Place.Y - ground > DrawerTop - 2) return GoTo(drawer);
        if (MathF.Abs(To(drawer)) > 13) return [Toward(To(drawer))];
        return [.. Hold(Buttons.Jump, 22), Buttons.None, .. Hold(Buttons.Jump | Toward(To(drawer)), 22), .. Hold(Toward(To(drawer)), 10)];
    }
}
