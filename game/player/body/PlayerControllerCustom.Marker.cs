// The sign over a hero's head that shows who plays him. It is hidden when there is only one player.
public partial class PlayerControllerCustom
{
    bool reverseArrow;

    /// In the underworld, the sign floats over the hero's light.
    public Vector3 TeamIconOffset
    {
        get => SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode) ? new(0, GlobalParam.UnderWorldSoulParam.arrowIconDist, 0) : teamIconOffset;
        set => teamIconOffset = value;
    }

    Transform MarkerParent => underworldSoul != null ? underworldSoul.Transform : Transform;

    // Off while something holds the hero: the prompt over his head then shows how to get free, and the marker would cover it.
    bool IsMarkerWanted => PlayerNetSpawner.ActiveHardwareCount > 1 && !CinematicManager.isInCinematic && !PlayerUI.IsInAdditionalMenu && !IsInState(StateNames.GrabbedInputNeeded);

    void UpdateArrowIcon()
    {
        if (GlobalGameParam.singleton.noArrowOnPlayersInAdventure) return;
        var marker = ArrowIcon;
        if (PlayerUI.alwaysHideUI)
        {
            if (marker != null) marker.Active = false;
        }
        else if (onSpawnPlayer != null && onSpawnPlayer.forceAI_Adventure)
        {
            if (marker != null && (PlayerUI.IsInAdditionalMenu || !IsDead)) marker.Active = !PlayerUI.IsInAdditionalMenu;
        }
        else if (marker != null && marker.ActiveInHierarchy) UpdateMarker(marker);
        else if (!IsDead && Object.ActiveInHierarchy && IsMarkerWanted) ShowMarker(marker);
    }

    void UpdateMarker(SceneObject marker)
    {
        if (!IsMarkerWanted) marker.Active = false;
        if (underworldSoul == null && IsInState(StateNames.Control) || marker.Transform.Parent == MarkerParent) return;
        AttachMarker(marker);
        CheckArrowIcon();
    }

    void ShowMarker(SceneObject marker)
    {
        if (marker != null) marker.Active = true;
        else SpawnArrowIcon(null);
        SendMessageToStateMachine(PlayerStateMachineMessage.SpawnedArrowIcon, null);
    }

    void AttachMarker(SceneObject marker)
    {
        marker.Transform.SetParent(MarkerParent);
        ReplaceArrowIcon(marker);
    }

    void ReplaceArrowIcon(SceneObject marker) => marker.Transform.LocalPosition = TeamIconOffset / Transform.WorldScale;

    public void ReplaceArrowIcon()
    {
        if (ArrowIcon.Is(out var marker)) ReplaceArrowIcon(marker);
    }

    /// Makes the sign for the given player slot. Null means the hero's own slot.
    public void SpawnArrowIcon(HardwareControllerAndInfo hardware)
    {
        hardware ??= PlayerNetSpawner.GetHardWareFromPlayer(this);
        if (hardware is null) return;
        var marker = PlayerUI.InstantiatePlayerArrowIcon(hardware.index);
        if (marker == null) return;
        AttachMarker(marker);
        if (marker.GetBelow<Text>(true).Is(out var text)) text.text = PlayerUI.NameOf(hardware.index);
        ArrowIcon = marker;
    }

    /// Keeps the sign above the visible middle of the hero, or below it while gravity is reversed.
    public void CheckArrowInAir()
    {
        var marker = arrowIcon;
        if (marker == null || marker.Transform.Parent == null || IsInState(StateNames.Control)) return;
        bool reverse = SpecialRules.IsRuleActive(SpecialRules.RuleType.ReverseGravitySpecialRule);
        var above = Vector3.Transform(VisualCenterOffset.WithZ(0), GetRotation()) + TeamIconOffset * 0.75f / Transform.WorldScale;
        marker.Transform.Position = marker.Transform.Parent.Position + (reverse ? -above : above);
        if (reverse != reverseArrow) ReverseArrow(reverse);
        FanOutMarker();
    }

    void ReverseArrow(bool reverse)
    {
        float angle = reverse ? 180 : 0;
        if (arrowIcon.Get<LockGamePosition>().Is(out var keeper)) keeper.zRotationValue = angle;
        foreach (var child in arrowIcon.Transform) child.LocalAngle = angle;
        reverseArrow = reverse;
    }

    public void UnspawnArrowIcon()
    {
        if (arrowIcon == null || arrowIcon.Transform.Parent == null) return;
        TavikGameObject.DestroySelfUIObject(arrowIcon);
        ArrowIcon = null;
    }
}
