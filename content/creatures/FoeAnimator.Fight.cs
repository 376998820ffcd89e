namespace Brondelix.Content.Puppets;

// Animations for striking and for being hit.
public partial class FoeAnimator
{
    const string Attack = "Attack", Hit = "Hit";

    void Attacking()
    {
        graph.Floats("AttackSet_Index", "AttackIndex").Bools("LoopAttack", "SpawnEnemies", "Dashing").Trigger("PerformAttack");
        layer.FromAny(Attack).When("PerformAttack").When("Dead", false);

        // foes that fight from afar have another attack for close by
        var attack = layer.State(Attack, tag: Attack)
            .Mix("AttackSet_Index", ((int)EnemyAttackSetType.Normal, Clip("Elbows", Attack, "Taunt")),
                ((int)EnemyAttackSetType.Distance, Clip(Attack, "Taunt")), ((int)EnemyAttackSetType.Special, Clip("Lunge", Attack, "Taunt")),
                ((int)EnemyAttackSetType.Heavy, Clip("Elbows", Attack, "Taunt")), ((int)EnemyAttackSetType.Specific, Clip("Dive", Attack, "Taunt")))
            .With<EnterExitCall>(calls => (calls.OnEnterCalls, calls.OnExitCalls) = (["SetCanMoveTavikBox"], ["AttackColOff", "SetCannotMoveTavikBox"]));
        Once(attack);

        Once(State("EnterLoopAttack", Attack, "EnterLoopAttack", "Taunt"), "LoopAttackLoop");
        State("LoopAttackLoop", Attack, "LoopAttackLoop", "Defend", Attack, "Idle");
        Once(State("ExitLoopAttack", Attack, "ExitLoopAttack", "Landing"));

        foreach (var state in free) state.To("SpawnEnemies").When("SpawnEnemies");
        Once(State("SpawnEnemies", "Spawn", Attack, "Taunt"));

        var dash = State("Dash", "Dash", "Dash", "Jump");
        dash.To("Idle").When("Dashing", false).AtEnd(0.9f);
    }

    void Charging()
    {
        State("EnterChargeLoop", "Charge", "EnterChargeLoop", "Taunt");
        State("EnterChargeAttack", "Charge", "EnterChargeAttack", "Landing");
        State("ChargeAttackLoop", "Charge", "ChargeAttackLoop", "Run");
        Once(State("ExitChargeAttack", "Charge", "ExitChargeAttack", "Landing"));
        Once(State("ChargeAttackHitWall", "ChargeStun", "ChargeAttackHitWall", Hit), "ChargeAttackStunLoop");
        State("ChargeAttackStunLoop", "ChargeStun", "Stunned");
        Once(State("ChargeAttackStunHit", "ChargeStun", "LightHit"), "ChargeAttackStunLoop");
        State("OnItsBack", "ChargeStun", "Paddling", "Stunned");
        Once(State("ChargeStunOut", "Charge", "Landing"));
    }

    void Defending()
    {
        graph.Bool("Defend");
        foreach (var state in free) state.To("Defend").When("Defend");
        State("Defend", "Defend", "Defend", "Idle").To("Idle").When("Defend", false);
        foreach (var brief in new[] { State("HitDefend", "Defend", "HitDefend", "LightHit"), State("Peek", "", "Peek", "Taunt") })
        {
            brief.To("Defend").When("Defend").AtEnd();
            Once(brief);
        }
        if (motions.Has("Bow")) State("Bow");
        Once(State("BreakDefend", Hit, "BreakDefend", Hit));
        Once(State("BreakDefendPermanent", Hit, "Disarmed", "BreakDefend", Hit));
    }

    void Hurt()
    {
        graph.Floats("HitDirection", "HitType").Bool("Dead");
        Once(layer.State(Hit, tag: Hit).Mix("HitDirection", (-1, Clip("HitBehind")), (0, Clip(Hit))));
        graph.Trigger("EggsHit");
        foreach (var state in free) state.To("LightHit").When("EggsHit");
        Once(State("LightHit", Hit));
        Once(State("WallHit", Hit, Hit));
        if (flies)
        {
            Once(State("JumpHit", Hit, "Tumble"));
            Once(State("AirHit", Hit, Hit));
        }
        else
        {
            State("JumpHit", Hit, "Tumble").To("GetUp").When("IsGrounded").AtEnd(0.4f);          // these waits give the foe time to leave the ground, which takes some steps of physics
            State("AirHit", Hit, "Tumble").To("GetUp").When("IsGrounded").AtEnd(0.2f);
        }
        Once(State("GetUp", Hit));
        State("Death", "Death");
    }

    // after being carried off and thrown, a foe needs a moment to find out which way is up
    void Grabbed()
    {
        graph.Bools("Grabbed", "Grabbed_Run", "Thrown").Trigger("Grabbed_Loose");
        State("Grabbed", "Grabbed").To("Falling").When("Grabbed", false).When("Thrown", false);
        State("Grabbed_Thrown", "", "Thrown").To("Stunned").When("Thrown", false);
        State("Stunned", Hit).To("Idle").AtEnd(2);
    }
}
