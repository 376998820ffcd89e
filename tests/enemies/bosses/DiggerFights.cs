using static Bot;
using static Thumbs;
using Digger = Brondelix.Content.Puppets.Digger;

/// The Old Digger, by those who look at his paws, his nose and his cap.
public class DiggerFights : WatchedFights
{
    const float Ready = 17;                     // units from which he strikes at who waits for it

    protected override string Arena => "Digger";
    protected override float Reach => 8;

    protected override Steps Choose(Bot bot)
    {
        float way = To(bot, Fight.Boss);
        var (pose, time) = Seen;
        if (Scenes.FindAll<FallingRock>().FirstOrDefault(rock => rock.mark.Active && MathF.Abs(To(bot, rock)) < 3.5f) is { } falling) return Hold(Toward(-To(bot, falling)), 8);
        if (bot.Hero.IsGrounded && bot.Place.Y > 20) return [Buttons.Down, Buttons.Down | Buttons.Jump, Buttons.Down | Buttons.Jump, .. Hold(Toward(-bot.Place.X + MiddleOfArena), 20)];
        if (time < Reaction && pose is "Elbows" or "Lunge" or "EnterChargeLoop") return [Buttons.None];
        return pose switch
        {
            "Stunned" or "Hit" or "HitBehind" or "LightHit" => GoAndStrike(bot, way),
            "Elbows" when time < 1 => Through(way, time, Digger.Swipes, far: 20),
            "Lunge" when time < 1.3f => Through(way, time, Digger.Roars, far: 27),
            "CapUp" or "Shake" => MathF.Abs(way) < Ready ? [Toward(-way)] : [Buttons.None],
            "ChargeAttackLoop" => MathF.Abs(way) < 15 ? Slip(way) : [Buttons.None],
            _ => MathF.Abs(way) > Ready ? [Toward(way)] : MathF.Abs(way) < Ready - 4 ? [Toward(-way)] : [Buttons.None],
        };
    }

    // He runs while there is time; else he slips through between the legs.
    static Steps Through(float way, float time, float strikes, float far) =>
        MathF.Abs(way) > far ? [Buttons.None] : time > strikes - 0.2f ? Slip(way) : [Toward(-way)];
}
