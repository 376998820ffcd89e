/// The hero makes way for the next or the previous one in the pool: at once, or after his player has looked through the heroes.
public partial class PlayerState_ChoosePlayer : PlayerState
{
    public const int Previous = 0, Next = 1;                    // parameters of this state

    public float delayBeforeLeaveChoosePlayer = 3;              // seconds without a change after which the old hero stays
    public float maxChangePlayerAnimDuration = 1;               // seconds
    public bool waitEndOfChangePlayerAnim;                      // the old hero first finishes the animation in which he calls the new one
    public bool skipPlayerInput = true;                         // swaps at once, without letting the player choose among the heroes

    const float CallClipEnd = 0.95f, Fade = 0.1f;               // share of the call's animation; seconds

    int choosePlayerIndex = -1;
    float timeSinceLastChange, timeSinceStartedAnim;
    bool startedChoosePlayer, wasSolo;

    /// The parameter is a direction, or the number of a hero where the HUD lets players pick any.
    public override void GetTransitionParam(object param)
    {
        base.GetTransitionParam(param);
        if (param is not int number) return;
        choosePlayerIndex = PlayerUI.PicksAnyHero ? number : Neighbour(controller.UniquePlayerPrefabID, number >= Next);
    }

    static int Neighbour(int hero, bool next) => next ? PlayerNetSpawner.GetNextAvailable(hero) : PlayerNetSpawner.GetPreviousAvailable(hero);

    /// The parameter that swaps to the hero after this one, or before him.
    public static int SwapTarget(Custom2DController hero, bool next) => PlayerUI.PicksAnyHero ? Neighbour(hero.UniquePlayerPrefabID, next) : next ? Next : Previous;

    public override bool TransitionOverride(string tag) =>
        PlayerNetSpawner.ChooseAvailablePlayerId() != -1 && PlayerNetSpawner.GetHardWareFromPlayer(controller) is { additiveLockedPlayer: false };

    public override void Enter()
    {
        GlobalGameplayManager.singleton.ResetCombo(controller.GetIdPlayerUI_ID());
        wasSolo = PlayerNetSpawner.ActiveHardwareCount < 2;
        Audio.Fire(PlayerUI.UI_PlayerInfo_Enter);
        if (wasSolo) Audio.Fire(PlayerUI.UI_PlayerInfo_Enter_Solo);
        (timeSinceStartedAnim, timeSinceLastChange, startedChoosePlayer) = (0, 0, false);
        Listen(CustomMessage.PlayerReceiveHit, OnHit);
        controller.BlockInputs(this);
        PlayerNetSpawner.PreChooseThisPlayer(choosePlayerIndex, controller.playerIdInputs, !skipPlayerInput);
        base.Enter();
    }

    void OnHit(object victim)
    {
        if (ReferenceEquals(victim, controller) && !IsInState(StateNames.FlyMode)) GoTo(StateNames.NormalMovement);
    }

    public override void UpdateState()
    {
        if (choosePlayerIndex == -1 || CinematicManager.isInCinematic) GoTo(StateNames.NormalMovement);
        else if (!startedChoosePlayer && !skipPlayerInput) BrowseHeroes();
        else if (HasCalledNextHero()) Swap();
        base.UpdateState();
    }

    bool HasCalledNextHero()
    {
        if (!waitEndOfChangePlayerAnim) return true;
        if (!controller.IsAnimatorStateWithTagActive("CallNewPlayer")) return false;
        timeSinceStartedAnim += Clock.Delta;
        return controller.GetAnimatorStateTime(false) > CallClipEnd || timeSinceStartedAnim > maxChangePlayerAnimDuration;
    }

    void Swap()
    {
        if (wasSolo) Audio.Fire(PlayerUI.UI_PlayerInfo_Exit_Solo);
        if (PlayerNetSpawner.isPlayerAvailable(choosePlayerIndex) && PlayerNetSpawner.ChangePlayerTo(controller, choosePlayerIndex, false, false)) return;
        controller.AnimatorCrossFade("Idle", Fade);
        GoTo(StateNames.NormalMovement);
    }

    // Reads the player's buttons directly, because the hero's own input is blocked meanwhile.
    void BrowseHeroes()
    {
        if (!PauseManager.IsTimePaused && controller.PlayerInput is { } player)
        {
            float tilt = player.Axis(ActionId.Move_Horizontal);
            if (player.Pressed(ActionId.Change_Player) || tilt > PlayerNetSpawner.BrowseTilt) BrowseTo(Neighbour(choosePlayerIndex, true));
            if (player.Pressed(ActionId.Change_Player_Left) || tilt < -PlayerNetSpawner.BrowseTilt) BrowseTo(Neighbour(choosePlayerIndex, false));
            if (player.Pressed(ActionId.Grab))
            {
                GoTo(StateNames.NormalMovement);
                return;
            }
            if (player.Pressed(ActionId.Jump)) CallHero();
        }
        timeSinceLastChange += Clock.Delta;
        if (timeSinceLastChange > delayBeforeLeaveChoosePlayer) GoTo(StateNames.NormalMovement);
    }

    void BrowseTo(int hero) => Browse(hero, controller.playerIdInputs, ref choosePlayerIndex, ref timeSinceLastChange);

    static void Browse(int to, int slot, ref int index, ref float timeSinceLastMove)
    {
        if (timeSinceLastMove <= PlayerNetSpawner.BrowseInterval) return;
        Audio.Fire(PlayerUI.UI_PlayerInfo_Switch);
        PlayerNetSpawner.ReleaseUnlessTaken(index);
        (index, timeSinceLastMove) = (to, 0);
        PlayerNetSpawner.PreChooseThisPlayer(index, slot, true);
    }

    void CallHero()
    {
        Audio.Fire(PlayerUI.UI_PlayerInfo_Select);
        startedChoosePlayer = true;
        controller.AnimatorCrossFade("CallNewPlayer", Fade);
    }

    public override void Exit()
    {
        if (wasSolo) Audio.Fire(PlayerUI.UI_PlayerInfo_Exit_Solo);
        controller.UnblockInputs(this);
        PlayerNetSpawner.ReleaseUnlessTaken(choosePlayerIndex);
        base.Exit();
    }
}
