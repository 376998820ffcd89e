/// Things to collect that rattle in a piece which has fallen off the boss. They fall out at the third blow, or when the piece returns to him.
public class PotFilling : Behaviour
{
    public class Contents
    {
        public SceneObject[] pickups = [];                      // hidden until they fall out
    }

    public Contents[] contentsByFall = [];                      // one for each time that the piece falls off
    public int blowsToSpill = 3;
    [FxName] public string fxOnBlow = "";
    [AudioEvent] public string rattleSound = "";
    public float hopSpeed = 18;                                 // units a second, sideways and upward, at which the piece hops when it is struck
    public SceneObject friendStrikePlace;                       // the place where friends played by the computer strike, as long as it rattles

    ReconstructionItem piece;
    RigidBody body;
    int fallIndex = -1, blowsTaken;
    bool wasWorn;

    bool IsFull => (uint)fallIndex < contentsByFall.Length && blowsTaken < blowsToSpill;

    public override void OnWake() => (piece, body) = (Get<ReconstructionItem>(), Get<RigidBody>());

    public override void OnFrame()
    {
        bool isWorn = piece.target != null;
        if (friendStrikePlace != null) friendStrikePlace.Active = !isWorn && IsFull;
        if (isWorn == wasWorn) return;
        wasWorn = isWorn;
        if (isWorn) SpillIfFull();
        else (fallIndex, blowsTaken) = (fallIndex + 1, 0);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (wasWorn || fallIndex < 0 || contact.Other.Layer != Layers.PlayerFightCollider) return;
        FxSpawner.SpawnFx(fxOnBlow, Transform.Position, null);
        Audio.Fire(rattleSound, Object);
        body.Velocity = new(hopSpeed * Sign(Transform.Position.X - contact.Other.GetCenter().X), hopSpeed);
        if (IsFull && ++blowsTaken == blowsToSpill) Spill();
    }

    void SpillIfFull()
    {
        if (!IsFull) return;
        blowsTaken = blowsToSpill;
        Spill();
    }

    void Spill()
    {
        var middle = Get<Collider>().GetCenter().WithZ(Transform.Position.Z);       // the piece's origin may be in the ground, and finds would fall through
        foreach (var find in contentsByFall[fallIndex].pickups)
        {
            if (find == null) continue;
            find.Transform.Position = middle;
            find.Active = true;
        }
    }
}
