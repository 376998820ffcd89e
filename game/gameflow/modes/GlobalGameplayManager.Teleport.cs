// Brings all heroes to one place, for cutscenes.
public partial class GlobalGameplayManager
{
    public static void TeleportAllPlayerTo(SceneObject go, bool resetBehavior, SceneObject exeptThis, Vector3 offset, Transform underWorldSoulPos)
    {
        var destination = go.Transform.Position + offset;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null || hero.Object == exeptThis) continue;
            RosterEffects.SendLight(hero.GetPosition(), destination, PlayerUI.GetColorOfPlayer(hero.playerIdInputs));
            if (hero.GroundCheckComp != null) hero.GroundCheckComp.SafeClear();

            MovementUtility.ShowTeleport(hero);
            if (SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode) && hero.PlayerController != null)
                TeleportWithSoul(hero.PlayerController, destination, underWorldSoulPos != null ? underWorldSoulPos.Position + offset : null);
            else hero.SetTransformPosition(destination);
            MovementUtility.ShowTeleport(hero);

            if (resetBehavior || hero.stateMachine != null && hero.stateMachine.IsStateActive(StateNames.GrabCorner)) hero.ResetBehavior(false, true, false);
            if (hero.GroundCheckComp == null) continue;
            hero.GroundCheckComp.SafeClear();
            hero.GroundCheckComp.CheckOnceGrounded();
        }
    }

    // If no place is given for the hero's light, the light goes to the destination, and the hero hangs below it.
    static void TeleportWithSoul(PlayerControllerCustom hero, Vector3 destination, Vector3? soulPlace)
    {
        var contacts = hero.underworldSoul != null ? hero.underworldSoul.underSoulColList : null;
        if (contacts != null) contacts.Clear();
        var body = soulPlace is null ? destination - Vector3.UnitY * GlobalParam.UnderWorldSoulParam.anchorDistance : destination;
        hero.TeleportSoulPlayerTo((soulPlace ?? destination).Flat(), body.Flat());
        if (contacts != null) contacts.ForceCheckColliders();
    }
}
