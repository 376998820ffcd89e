/// The boss calls his pieces to their bones. Nothing hurts him until the last one has come, and lost pieces are replaced.
public class EnemyReconstruction : EnemyState
{
    public const string StateName = "EnemyReconstruction";

    /// A bone and the pieces that it needs.
    public class SpineBoneTargetType
    {
        public Transform bone;
        public int numberOfNeededObjects = 1;
        public int numberOfCommingObjects, numberOfFinishedObjects;
        public ReconstructionItem.ReconstructionObjectType typeOfItems;
        public SceneObject spare;                               // a template that replaces a lost piece; without it, the boss waits for ever
    }

    const float SearchTime = 1;                                 // seconds that he waits for missing pieces before he takes spare ones
    const float SpareSpawnHeight = 40;                          // units above him where spare pieces appear

    public SpineBoneTargetType[] spineBonesAndTargetType = [];

    readonly List<ReconstructionItem> allReconstructionItem = new();
    readonly List<(ReconstructionItem Piece, SpineBoneTargetType Place)> onTheirWay = new();

    bool IsWhole => !Array.Exists(spineBonesAndTargetType, static place => place.numberOfCommingObjects >= 1 || place.numberOfNeededObjects >= 1);

    public override void Enter()
    {
        base.Enter();
        SetBodyLayer(Layers.Enemy);
        controller.IsDead = false;
        controller.HealthManager.ApplyHeal(float.MaxValue);
        controller.AnimatorPlay("Idle");
        StandUnseen();
        onTheirWay.Clear();
        CallPieces();
    }

    // Call it in each frame and each step: when this state begins, the boss is still being reset.
    // The end of that reset shows him and makes him vulnerable.
    void StandUnseen()
    {
        controller.DesactivateDamageReceiver(true);
        controller.SetAlphaToAllSlots(0);
        controller.ShowMesh(false);
        controller.SetAnimatorSpeed(0);
    }

    void SetBodyLayer(int layer)
    {
        if (controller.characterCollider) controller.physicCol.Object.Layer = layer;
    }

    // Calls each free piece to the first bone that needs its kind.
    void CallPieces()
    {
        Scenes.FindAll(allReconstructionItem);
        foreach (var piece in allReconstructionItem)
            if (piece.target == null) AssignBone(piece);
    }

    void AssignBone(ReconstructionItem piece)
    {
        foreach (var place in spineBonesAndTargetType)
        {
            if (place.numberOfNeededObjects <= 0 || place.typeOfItems != piece.type) continue;
            Send(piece, place);
            return;
        }
    }

    void Send(ReconstructionItem piece, SpineBoneTargetType place)
    {
        piece.SetTarget(place.bone);
        place.numberOfNeededObjects--;
        place.numberOfCommingObjects++;
        onTheirWay.Add((piece, place));
    }

    public override void ReceiveMessage(Enum enumValue, object value)
    {
        if (enumValue is not EnemyStateMachineMessage.ReconstructionObjectTargetReached || value is not Transform bone) return;
        onTheirWay.RemoveAll(each => each.Piece.reachedTarget && each.Place.bone == bone);
        foreach (var place in spineBonesAndTargetType)
        {
            if (place.bone != bone) continue;
            place.numberOfCommingObjects--;
            place.numberOfFinishedObjects++;
        }
    }

    public override void UpdateState()
    {
        if (!IsWhole) StandUnseen();
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (IsWhole)
        {
            GoTo(StateNames.NormalMovement);
            return;
        }
        StandUnseen();
        NoteLostPieces();
        if (timeSinceInState > SearchTime && Array.Exists(spineBonesAndTargetType, static place => place.numberOfNeededObjects > 0)) ReplaceWhatIsLost();
        base.FixedUpdateState();
    }

    void NoteLostPieces()
    {
        for (int i = onTheirWay.Count - 1; i >= 0; i--)
        {
            var (piece, place) = onTheirWay[i];
            if (piece != null && piece.Object.ActiveInHierarchy) continue;
            place.numberOfCommingObjects--;
            place.numberOfNeededObjects++;
            onTheirWay.RemoveAt(i);
        }
    }

    // Calls the pieces once more before it makes new ones, because some may have been inactive when the boss first called them.
    void ReplaceWhatIsLost()
    {
        CallPieces();
        foreach (var place in spineBonesAndTargetType)
            while (place.numberOfNeededObjects > 0 && place.spare != null)
                Send(EngineObject.Copy(place.spare, controller.Transform.Position + SpareSpawnHeight * Vector3.UnitY, Quaternion.Identity).Get<ReconstructionItem>(), place);
    }

    public override void Exit()
    {
        foreach (var place in spineBonesAndTargetType)
            if (place.numberOfFinishedObjects >= 1) (place.numberOfNeededObjects, place.numberOfFinishedObjects) = (place.numberOfFinishedObjects, 0);
        SetBodyLayer(Layers.CharacterCollision);
        controller.ActivateDamageReceiver();
        controller.AnimatorPlay("Idle");
        controller.SetAnimatorSpeed(1);
        ShowWholeBody();
        base.Exit();
    }

    // Shows the boss's own body, which has the pieces drawn into it, and hides the pieces themselves.
    void ShowWholeBody()
    {
        if (controller.customAnimator == null) return;
        controller.ShowMesh(true);
        foreach (var piece in controller.graphics.GetAllBelow<ReconstructionItem>()) piece.Show(false);
    }
}
