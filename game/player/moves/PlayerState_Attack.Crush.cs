// The two blows that take the hero out of reach: a crush falls through others, and Rasko vanishes in his great sweep upward.
public partial class PlayerState_Attack
{
    const float CameraLeadSpeed = 2;                            // shares of the way a second
    static readonly Vector3 cameraLead = new(0, -5, 0);

    PlayerCamera playerCam;                                     // while a crush has it
    Vector3 lastCamOffset;

    void BeginCrush()
    {
        Fight.BeginBlow();
        playerCam = PlayerCamera.singleton;
        if (playerCam != null) playerCam.FollowY = 1;
        controller.EnableCharacterCollider(false);
    }

    // Who plays alone sees where he will land.
    void LeadCamera()
    {
        if (playerCam == null || PlayerNetSpawner.SpawnedPlayersAndDeadPlayers.Count > 1 || !controller.IsAnimatorStateWithNameActive("CrushIdle")) return;
        var offset = Blend(lastCamOffset, cameraLead, CameraLeadSpeed * Clock.Step);
        playerCam.RuntimeOffset += offset - lastCamOffset;
        lastCamOffset = offset;
    }

    void EndCrush()
    {
        GiveCameraBack();
        controller.EnableCharacterColliderWhenPossible();
    }

    void GiveCameraBack()
    {
        if (playerCam != null)
        {
            playerCam.RuntimeOffset -= lastCamOffset;
            playerCam.LerpFollowYToFull(0);
        }
        (playerCam, lastCamOffset) = (null, Vector3.Zero);
    }

    bool IsHidden => Kind == PlayerAttackSetType.UpHeavy && controller.isPlayer && controller.GetPlayerPrefabType() == PlayerPrefabType.Rasko;

    void Hide(bool hidden)
    {
        controller.ForceShadowHidden(hidden);
        Fight.canBeGrabbed = !hidden;
    }

    /// For players who fight from afar; there are none here.
    public void OnlineReleaseSpecialAttacks(float chargedSince) { }
}
