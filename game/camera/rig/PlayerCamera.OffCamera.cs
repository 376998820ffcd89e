// Heroes who fall behind and leave the view: a sign at the edge tells where they are, and after a while they are brought back.
public partial class PlayerCamera
{
    const float IconSpeed = 5, IconEdgeShare = 0.9f;            // how quickly the sign moves; its place between the middle of the view (0) and the edge (1)
    const float IconMargin = 2;                                 // units between the sign and the edge
    const float PanelShare = 0.17f;                             // share of the screen's height that the heroes' panels cover
    const float FriendNameScale = 0.5f;                         // size of a computer player's name; "CPU3" is then as wide as "P3"
    const float FriendGraceTime = 0.5f, HelperGraceTime = 2;    // extra seconds off screen before a computer player is brought back; extra seconds if he is helping a player or leaping
    const float ArrivalHeight = 2.5f;                           // units above a friend at which a player is brought back, if one of the two steers a foe

    public class PlayerAndTimeOffCamera
    {
        public Custom2DController player;
        public int index;                               // the player's number, as he may come back as another hero
        public float time;                              // seconds
        public SceneObject warningIcon;
    }

    readonly List<PlayerAndTimeOffCamera> playersAndTimeOffCamera = new();
    bool teleportOffCamPlayers = true, displayPlayerOffCameraWarning = true;
    Routine changeTeleportOffCamPlayers;

    /// Whether the leader is brought back as well.
    public bool CameraTeleportEvenFirstPlayerOff { get; set; } = true;
    public bool PlayerOffCamAreKilled { get; set; }

    /// Whether heroes who stay off screen too long are beaten, instead of being brought back.
    public static bool KillsOffScreen => singleton.Is(out var camera) && camera.PlayerOffCamAreKilled;

    public bool NoOffCamCheck { get; set; }
    public float MaxTimeOffCam { get; set; }                // seconds

    public bool TeleportOffCamPlayersNoClear { get => teleportOffCamPlayers; set => teleportOffCamPlayers = value; }

    /// Switching it off also forgets who is off screen.
    public bool TeleportOffCamPlayers
    {
        get => teleportOffCamPlayers;
        set
        {
            if (!value) ForgetPlayersOffCamera();
            teleportOffCamPlayers = value;
        }
    }

    public static void ChangeTeleportOffCamPlayers(bool firstVal, bool neededVal, float duration)
    {
        var camera = singleton;
        if (camera == null) return;
        camera.changeTeleportOffCamPlayers.Stop();
        camera.changeTeleportOffCamPlayers = camera.Run(camera.SwitchTeleporting(firstVal, neededVal, duration));
    }

    IEnumerator<Wait> SwitchTeleporting(bool first, bool then, float duration)
    {
        TeleportOffCamPlayers = first;
        for (float elapsed = 0; elapsed < duration; elapsed += Clock.Step)
        {
            TeleportOffCamPlayers = first;
            yield return Wait.NextStep;
        }
        TeleportOffCamPlayers = then;
    }

    public bool GetPlayersOffCamWarningVisibility() => displayPlayerOffCameraWarning;

    public void SetPlayersOffCamWarningVisibility(bool visibility)
    {
        displayPlayerOffCameraWarning = visibility;
        foreach (var entry in playersAndTimeOffCamera)
            if (entry.warningIcon != null) entry.warningIcon.Active = visibility;
    }

    void ResetOffCameraRules()
    {
        ForgetPlayersOffCamera();
        CameraTeleportEvenFirstPlayerOff = teleportOffCamPlayers = displayPlayerOffCameraWarning = true;
        PlayerOffCamAreKilled = NoOffCamCheck = false;
        MaxTimeOffCam = GlobalParam.GlobalGameParam.normalTimeBeforeDeathPlayerOffCam;
    }

    void ForgetPlayersOffCamera()
    {
        for (int i = playersAndTimeOffCamera.Count - 1; i >= 0; i--) Forget(playersAndTimeOffCamera[i]);
    }

    void Forget(PlayerAndTimeOffCamera entry)
    {
        RemoveIcon(entry);
        playersAndTimeOffCamera.Remove(entry);
    }

    /// Removes a hero's sign when another player takes him over. The next sign has the new name.
    public void RemoveIconOf(Custom2DController player)
    {
        if (EntryOf(player) is { } entry) RemoveIcon(entry);
    }

    static void RemoveIcon(PlayerAndTimeOffCamera entry)
    {
        Destroy(entry.warningIcon);
        entry.warningIcon = null;
    }

    void CheckPlayersOffCamera()
    {
        if (CinematicManager.isInCinematic) multiPlayerZOffset = 0;
        else if (!PauseManager.IsTimePaused)                    // in a pause, the view must stay as wide as it is
        {
            UpdateMultiPlayerZOffset();
            var roster = PlayerNetSpawner.MyInstanceOnlyGet;
            if (roster == null || !roster.firstPlayersAlreadySpawned || NoOffCamCheck) ForgetPlayersOffCamera();
            else CheckAllOffCamera();
        }
        ForgetPlayersOutOfPlay();
    }

    void CheckAllOffCamera()
    {
        for (int i = 0; i < targetControllers.Count; i++)
        {
            LastSafePlaces.Remember(targetControllers[i]);
            CheckOffCamera(targetControllers[i]);
        }
        var friends = PlayerNetSpawner.AiPlayersControllers;
        for (int i = friends.Count - 1; i >= 0; i--)
            if (PlayerNetSpawner.IsFriend(friends[i]) && !targetControllers.Contains(friends[i])) CheckOffCamera(friends[i]);
    }

    void ForgetPlayersOutOfPlay()
    {
        for (int i = playersAndTimeOffCamera.Count - 1; i >= 0; i--)
            if (NoOffCamCheck || CinematicManager.isInCinematic || !IsStillInPlay(playersAndTimeOffCamera[i].player)) Forget(playersAndTimeOffCamera[i]);
            else if (PlayerUI.alwaysHideUI) RemoveIcon(playersAndTimeOffCamera[i]);
    }

    static bool IsStillInPlay(Custom2DController player) =>
        !EngineObject.IsMissing(player) && !player.IsDead && !player.IsNull() && !IsIn(player, StateNames.WaitForControl) && !IsIn(player, StateNames.WaitForTrigger);

    static bool IsIn(Custom2DController player, string state) => player.stateMachine != null && player.stateMachine.IsStateActive(state);

    void CheckOffCamera(Custom2DController player)
    {
        if (player == null || !CameraTeleportEvenFirstPlayerOff && player == farthestTargetController) return;
        var entry = EntryOf(player) ?? EntryOfReplacedHero(player);
        if (player.IsDead || IsInCamera(player.GetTransformPosition()) || IsIn(player, StateNames.Transform))
        {
            if (entry is null) return;
            RemoveIcon(entry);
            entry.time = 0;
        }
        else if (entry is null) playersAndTimeOffCamera.Add(new() { player = player, index = player.playerIdInputs });
        else HandleOffCamera(entry);
    }

    void HandleOffCamera(PlayerAndTimeOffCamera entry)
    {
        ShowIcon(entry);
        float waits = MaxTimeOffCam + GraceTimeOf(entry.player);
        if (entry.time < waits) entry.time += TimeManager.SpecialDeltaTime;
        else if (PlayerOffCamAreKilled && !PlayerNetSpawner.IsFriend(entry.player))       // computer players aren't beaten for this, because nobody can tell them to run faster
        {
            Forget(entry);
            if (entry.player.stateMachine != null) entry.player.stateMachine.TransitionTo(StateNames.Dead);
        }
        else if (!teleportOffCamPlayers) return;
        else if (FindSafeFriend(entry.player).Is(out var friend)) BringBack(entry, friend);
        else if (entry.time < waits + LastSafePlaces.Patience) entry.time += TimeManager.SpecialDeltaTime;
        else if ((LastSafePlaces.FindOnScreen(except: entry.player) ?? (PlayerNetSpawner.OnlyFriendsAreLeft ? LastSafePlaces.FindBesideSoul() : null)) is { } place)
        {
            entry.player.SetPosition(place.WithZ(0));
            FinishTeleport(entry);
        }
    }

    static float GraceTimeOf(Custom2DController player) => !PlayerNetSpawner.IsFriend(player) || player.playerAI == null ? 0 : player.playerAI.IsHelping || player.playerAI.IsLeaping ? HelperGraceTime : FriendGraceTime;

    void ShowIcon(PlayerAndTimeOffCamera entry)
    {
        Vector2 middle = GetCameraCompPosition().Flat(), root = Transform.Position.Flat(), half = ViewportSize / 2;
        var edge = Vector2.Clamp(entry.player.GetTransformPosition().Flat(), middle - half, middle + half);
        var place = (root + (edge - root) * IconEdgeShare).WithZ(0);
        bool isNew = entry.warningIcon == null;
        if (isNew)
        {
            if (PlayerUI.alwaysHideUI || !GlobalParam.GlobalGameParam.displayOutOfCamWarning || warningPlayerOutOfCamIconPrefab == null) return;
            entry.warningIcon = Copy(warningPlayerOutOfCamIconPrefab, Transform);
            var label = entry.warningIcon.GetBelow<Text>(true);
            PlayerUI.SetColorAndTextOfPlayer(label, entry.player);
            if (label != null && PlayerNetSpawner.IsFriend(entry.player)) label.size *= FriendNameScale;
            entry.warningIcon.Active = displayPlayerOffCameraWarning;
        }
        if (entry.warningIcon.GetBelow<Text>(true).Is(out var name))
        {
            var room = half - name.PreferredSize / 2 - new Vector2(IconMargin, IconMargin);     // leaves room for the whole name
            place = Vector2.Clamp(place.Flat(), middle - room, middle + room - new Vector2(0, PanelShare * ViewportSize.Y)).WithZ(0);
        }
        var icon = entry.warningIcon.Transform;
        icon.Position = isNew ? place : Blend(icon.Position, place, IconSpeed * TimeManager.SpecialDeltaTime);
    }

    // Returns another hero who is on screen and stands in a safe place.
    // If no hero is on screen, because the leader has run ahead, returns the leader.
    Custom2DController FindSafeFriend(Custom2DController player)
    {
        bool isEmpty = true;
        foreach (var friend in targetControllers)
        {
            if (friend == null || !IsInCamera(friend.GetTransformPosition())) continue;
            isEmpty = false;
            if (friend != player && friend.IsOnSafePlace(true, false)) return friend;
        }
        var leader = farthestTargetController;
        return isEmpty && leader != player && leader != null && !PlayerNetSpawner.IsFriend(leader) && leader.IsOnSafePlace(true, false) ? leader : null;
    }

    /// Brings a hero to another one on screen. Returns false while nobody there stands in a safe place.
    public bool TeleportToFriend(Custom2DController player)
    {
        if (!FindSafeFriend(player).Is(out var friend)) return false;
        BringBack(EntryOf(player) ?? new() { player = player, index = player.playerIdInputs }, friend);
        return true;
    }

    void BringBack(PlayerAndTimeOffCamera entry, Custom2DController friend)
    {
        var player = entry.player;
        PlayerControllerCustom hero = player.PlayerController, friendsHero = friend.PlayerController;
        if (hero != null && friendsHero != null) hero.TeleportPlayerTo(friendsHero, false);
        else
        {
            var beside = friend.GetTransformPosition().Flat();          // the friend may be a foe that a player steers, and stand where a hero would be hurt
            if (hero != null) beside = Footing.NearestSafePlace(beside);
            player.SetPosition((beside + Footing.Up * Footing.HeadRoom(beside, ArrivalHeight)).WithZ(0));
        }
        if (hero != null && SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode) && !IsIn(player, StateNames.FlyMode))
        {
            hero.CanEnterFlyMode = true;
            player.stateMachine.TransitionTo(StateNames.FlyMode, true);
        }
        else if (IsIn(friend, StateNames.GrabCorner) && friend.stateMachine.GetState(StateNames.GrabCorner) is PlayerState_GrabCorner corner)
            corner.SetOtherPlayerAttachedToSameCorner(hero);
        ChangePlayerData.TransferGlideSoulTo(friendsHero, hero);
        FinishTeleport(entry);
    }

    void FinishTeleport(PlayerAndTimeOffCamera entry)
    {
        var player = entry.player;
        player.SetRotation(player.UprightAngle);                // leaning, he might reach into a wall; and if gravity has just turned, he would turn into the ground
        if (entry.warningIcon != null) RosterEffects.SendPlayerLight(entry.warningIcon.Transform.Position, player.GetRigidPosition(), player.playerIdInputs);
        player.SendMessageToStateMachine(PlayerStateMachineMessage.Teleported, null);
        if (player.GetIsPlayerIA()) player.playerAI.ResetAfterTeleport();
        RosterEffects.Show(onTeleportPlayer, player.GetRigidPosition(), PlayerUI.GetColorOfPlayer(player.playerIdInputs));
        Forget(entry);
    }

    PlayerAndTimeOffCamera EntryOf(Custom2DController player)
    {
        foreach (var entry in playersAndTimeOffCamera)
            if (ReferenceEquals(entry.player, player)) return entry;
        return null;
    }

    PlayerAndTimeOffCamera EntryOfReplacedHero(Custom2DController player)
    {
        foreach (var entry in playersAndTimeOffCamera)
        {
            if (entry.index != player.playerIdInputs || entry.index < 0 || IsStillInPlay(entry.player)) continue;
            entry.player = player;
            return entry;
        }
        return null;
    }

    bool IsOffCamera(Custom2DController player) => EntryOf(player) is { time: > 0 };

    int CountOffCamera()
    {
        int count = 0;
        foreach (var target in targetControllers)
            if (IsOffCamera(target)) count++;
        return count;
    }
}
