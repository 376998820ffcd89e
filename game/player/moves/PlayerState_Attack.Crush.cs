// Two attacks that put the hero out of reach: in a crush he falls through other characters, and Rasko vanishes during his great upward sweep.
public partial class PlayerState_Attack
{
    const float CameraLeadSpeed = 2;                            // how fast the camera shifts by `cameraLead`; higher is faster
    static readonly Vector3 cameraLead = new(0, -5, 0);

    PlayerCamera playerCam;                                     // null unless a crush is using it
    Vector3 lastCamOffset;

    void BeginCrush()
    {
        Fight.BeginBlow();
        playerCam = PlayerCamera.singleton;
        if (playerCam != null) playerCam.FollowY = 1;
        controller.EnableCharacterCollider(false);
    }

    // With only one player, the camera looks ahead to where the hero will land.
    void LeadCamera()
    {
        if (playerCam == null || PlayerNetSpawner.SpawnedPlayersAndDeadPlayers.Count > 1 || !controller.IsAnimatorStateWithNameActive("CrushIdle")) return;
        var offset = Blend(lastCamOffset, cameraLead, CameraLeadSpeed * Clock.Step);
        playerCam.RuntimeOffset += offset - lastCamOffset;
        lastCamOffset = offset;
    }

    void EndCrush()
    {
        RestoreCamera();
        controller.EnableCharacterColliderWhenPossible();
    }

    void RestoreCamera()
    {
        if (playerCam != null)
        {
            playerCam.RuntimeOffset -= lastCamOffset;
            playerCam.LerpFollowYToFull(0);
        }
        (playerCam, lastCamOffset) = (null, Vector3.Zero);
    }

    bool HidesHero => Kind == PlayerAttackSetType.UpHeavy && controller.isPlayer && controller.GetPlayerPrefabType() == PlayerPrefabType.Rasko;

    void Hide(bool hidden)
    {
        controller.ForceShadowHidden(hidden);
        Fight.canBeGrabbed = !hidden;
    }

    /// Does nothing, because there is no online play.
    public void OnlineReleaseSpecialAttacks(float chargedSince) { }
}
