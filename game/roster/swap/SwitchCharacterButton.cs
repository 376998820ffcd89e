/// The portrait on a touch screen: the first player changes his hero with it, or comes back with another when he was beaten.
public class SwitchCharacterButton : Behaviour
{
    public void SwitchCharacter(int characterIndex) => TavikUtility.RunAfterOneFrame(() => EffectiveSwitchCharacter(characterIndex));

    public void EffectiveSwitchCharacter(int characterIndex)
    {
        bool picksAny = PlayerUI.PicksAnyHero;
        if (picksAny && !PlayerNetSpawner.isPlayerAvailable(characterIndex) || PlayerNetSpawner.ActiveHardwareCount == 0) return;
        var slot = PlayerNetSpawner.ActiveHardwareController[0];
        if (slot.HasLivingCharacter)
        {
            var character = slot.spawnedPlayer;
            if (character.isControlled) ControlEnemyButton.controlButtonDown = true;
            else if (CanChangeHero(character)) character.stateMachine.TransitionTo(StateNames.ChangePlayer, picksAny ? characterIndex : PlayerState_ChoosePlayer.Next);
            return;
        }
        if (!PlayerNetSpawner.MyInstance.firstPlayersAlreadySpawned || !PlayerNetSpawner.canSpawnPlayer || SpecialRules.IsRuleActive(SpecialRules.RuleType.NoRespawnSpecialRule)) return;
        slot.respawnInfo.tappedHero = picksAny ? characterIndex : PlayerNetSpawner.GetNextAvailable(characterIndex);
    }

    static bool CanChangeHero(Custom2DController hero) => hero.stateMachine is PlayerStateMachine_Generic machine && machine.baseState.CanChangeHero
        && !PauseManager.IsPaused && !CinematicManager.isInCinematic && hero.EnableInputs && !hero.LastHitWasStun && !hero.IsAnimatorStateWithTagActive("Hit");
}
