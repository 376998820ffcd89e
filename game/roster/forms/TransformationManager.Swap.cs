// Swaps two bodies: the new one appears in the same place and at the same speed, and takes over the player's marker and life bar.
public partial class TransformationManager
{
    readonly ClassPool<ChangeController> changeControllerPool = new(2);

    void Swap(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        var change = changeControllerPool.GetNextAvailable();
        (change.from, change.to) = (from, to);
        EndTransition(change);
        (change.from, change.to) = (null, null);
        changeControllerPool.PutBackAvailable(change);
    }

    void EndTransition(ChangeController change)
    {
        var (from, to) = (change.from, change.to);
        to.UpdateScale();
        if (Transition != null) Transition.StopTransition(from, to);
        to.SetPosition(from.GetPosition());
        if (from.GetSpriteDirection() != to.GetSpriteDirection()) to.FlipCharacter(true);
        to.ActivateAllForShowingTransformOrControl();
        to.EnableAllPhysCol(true);                              // they are off if the level replaced the hero while he had this form, for example when it shrank all heroes
        to.ReinitSkin();
        CopyFooting(from, to);
        to.Invisible = false;
        to.BlockInputs(this);
        var speed = from.RigidB2D.Velocity;
        if (from.IsDead) from.ShowAll();                        // or the parts that were hidden when this body died would still be hidden when it comes back
        FxSpawner.ClearFxfromController(from);                  // or the old body's effects would stay in the air
        from.DesactivateAllForHidingTransformOrControl();
        MoveToFreePlace(to, from.IsGrounded);
        to.RigidB2D.Velocity = speed;
        HandOverLifeAndMarks(from, to);
        EventManager.SendMessage(change, CustomMessage.PlayerTransform);
        from.UnblockInputs(this);
        Run(EnableInputDelayed(to, InputPause));
        (from.CanPerformUturn, to.CanPerformUturn) = (true, true);
        from.PerformUturn = to.PerformUturn = 0;
        if (!CinematicManager.isInCinematic && PlayerCamera.singleton.Is(out var camera)) camera.UpdatePlayerTarget(from, to);
    }

    static void CopyFooting(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        if (from.IsGrounded) to.SetIsGrounded(true);
        if (from.IsGrounded) to.SetRotation(from.GetRotation());
        else to.SetRotation(from.UprightAngle);
        if (to.GroundCheckComp != null)
        {
            to.GroundCheckComp.Clear();
            to.GroundCheckComp.AddGrounds(from.GroundCheckComp, true);
        }
        if (to.Animator != null) to.Animator.ResetTrigger("Landing");
        if (!to.IsGrounded) to.AvailableJumps = 0;
    }

    // Life, marker and life bar belong to the player, whichever body is played.
    void HandOverLifeAndMarks(PlayerControllerCustom from, PlayerControllerCustom to)
    {
        if (to.HealthManager != null) to.HealthManager.controller = to;
        if (from.ArrowIcon.Is(out var icon))
        {
            (from.arrowIcon, to.ArrowIcon) = (null, icon);
            AttachMark(icon, to.Transform, to.TeamIconOffset);
            to.CheckArrowIcon();
        }
        if (from.LifeBar.Is(out var bar))
        {
            (from.lifeBar, to.LifeBar) = (null, bar);
            AttachMark(bar, to.graphics.Transform, to.lifeBarIconOffset);
        }
        if (PlayerNetSpawner.EntryOf(from.UniquePlayerPrefabID)?.spawningInfo is not { } kept) return;
        kept.lastLifeRatio = from.HealthManager.CurrentLifeRatio;
        kept.lastPowerUpRatio = from.FightP.CurrentPowerUpRessourceRatio;
    }

    static void AttachMark(SceneObject mark, Transform parent, Vector3 offset)
    {
        Custom2DController.AttachMark(mark, parent, offset);
        if (mark.Get<AutoScaleSprite>().Is(out var size)) size.ResizeNow();
        mark.Active = true;
    }

    IEnumerator<Wait> EnableInputDelayed(PlayerControllerCustom body, float delay)
    {
        yield return Wait.Seconds(delay);
        if (body != null) body.UnblockInputs(this);
    }
}
