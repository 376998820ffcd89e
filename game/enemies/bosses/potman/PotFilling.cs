/// What rattles in a piece that has fallen off. The third blow shakes it out, or else the way home.
public class PotFilling : Behaviour, IFxReferences
{
    public class Share
    {
        public SceneObject[] finds = [];                        // hidden until then
    }

    public Share[] falls = [];                                  // one for each time that it falls off
    public int blows = 3;
    [FxName] public string fxOnBlow = "";
    [AudioEvent] public string rattle = "";
    public float leap = 18;                                     // units a second: a blow makes it hop
    public SceneObject friendsStrike;                           // where those do whom the computer plays, as long as it rattles

    ReconstructionItem piece;
    RigidBody body;
    int fall = -1, struck;
    bool wasWorn;

    public List<string> FxReferences => [fxOnBlow];

    bool IsFull => (uint)fall < falls.Length && struck < blows;

    public override void OnWake() => (piece, body) = (Get<ReconstructionItem>(), Get<RigidBody>());

    public override void OnFrame()
    {
        bool isWorn = piece.target != null;
        if (friendsStrike != null) friendsStrike.Active = !isWorn && IsFull;
        if (isWorn == wasWorn) return;
        wasWorn = isWorn;
        if (isWorn) ShakeOut();
        else (fall, struck) = (fall + 1, 0);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (wasWorn || fall < 0 || contact.Other.Layer != Layers.PlayerFightCollider) return;
        FxSpawner.SpawnFx(fxOnBlow, Transform.Position, null);
        Audio.Fire(rattle, Object);
        body.Velocity = new(leap * Sign(Transform.Position.X - contact.Other.GetCenter().X), leap);
        if (IsFull && ++struck == blows) Spill();
    }

    void ShakeOut()
    {
        if (!IsFull) return;
        struck = blows;
        Spill();
    }

    void Spill()
    {
        foreach (var find in falls[fall].finds)
        {
            if (find == null) continue;
            find.Transform.Position = Transform.Position;
            find.Active = true;
        }
    }
}
