/// Tags that several kinds of state machine share. A state machine may also use other tags.
public static class StateNames
{
    public const string
        SpecialAttack = "SpecialAttack", FlySpecialJump = "FlySpecialJump", WaitForControl = "WaitForControl",
        WaitForTrigger = "WaitForTrigger", TransitionControlled = "TransitionControlled", AfterAttack = "AfterAttack",
        Defend = "Defend", Grabbed = "Grabbed", Spawning = "Spawning", Thrown = "Thrown", Frozen = "Frozen",
        NormalMoveState = "NormalMoveState", TargetLost = "TargetLost", GoToTarget = "GoToTarget",
        FollowAlly = "FollowAlly", FightGeneral = "FightGeneral", FightGoNearPlayer = "FightGoNearPlayer",
        FightKeepDistanceFromOthers = "FightKeepDistanceFromOthers", Bouncing = "Bouncing", Stopped = "Stopped",
        GroundAir_AirToTarget = "GroundAir_AirToTarget", GroundAir_FlyAttack = "GroundAir_FlyAttack",
        RunFromPlayer = "RunFromPlayer", EnemyGroundGoToTargetAttackState = "EnemyGroundGoToTargetAttackState",
        blockEverything = "BlockEverything", Spawn = "Spawn", LoopAttack = "LoopAttack", charge = "Charge",
        chargeStun = "ChargeStun", Howl = "Howl", BearAttack = "BearAttack", BomberCharge = "BomberCharge",
        RollingAttack = "RollingAttack", RollingStun = "RollingStun", Taunt = "Taunt",
        TeleportRandom = "TeleportRandom", TeleportToPlayer = "TeleportToPlayer", initialize = "Initialize",
        idle = "Idle", touched = "Touched", hit = "Hit", exploding = "Exploding", MoveIn = "MoveIn",
        MoveOut = "MoveOut", WaitHot = "WaitHot", Lava = "Lava", Stoning = "Stoning", Stone = "Stone",
        Falling = "Falling", SlowMoHit = "SlowMoHit", PowerUp = "PowerUp", Grab = "Grab", Dash = "Dash",
        Attack = "Attack", NormalAttack = "NormalAttack", StickOnWall = "StickOnWall", GrabCorner = "GrabCorner",
        Control = "Control", GrabbedInputNeeded = "GrabbedInputNeeded", ChangePlayer = "ChangePlayer",
        GrabIdle = "GrabIdle", GrabKill = "GrabKill", GrabRun = "GrabRun", FlyMode = "FlyMode", Base = "Base",
        Dead = "Dead", GhostMode = "GhostMode", DisableTemporarily = "DisableTemporarily", GodMode = "GodMode",
        Stun = "Stun", Trapped = "Trapped", NormalBehavior = "NormalBehavior", Transform = "Transform",
        FastRunTransition = "FastRunTransition", NormalMovement = "NormalMovement", Slide = "Slide",
        SlideDash = "SlideDash", LD_Specific = "LD_Specific", Hide = "Hide", Puppet = "Puppet", OnHat = "OnHat",
        ShakeDown = "ShakeDown", Sneeze = "Sneeze", Interval = "Interval",
        BeforeAttack = "BeforeAttack", SpawnEnemies = "SpawnEnemies", SpitPoison = "SpitPoison", SpawnLavaMonsters = "SpawnLavaMonsters",
        GrabPlayerTailAttackState = "GrabPlayerTailAttackState", Tired = "Tired";

    [KeepOnReset] static string[] allNames;

    /// Sorted.
    public static string[] AllNames => allNames ??= typeof(StateNames).GetFields()
        .Where(each => each.IsLiteral).Select(each => (string)each.GetRawConstantValue()).Order().ToArray();
}
