/// Base of tests in which heroes take over hounds. The scene is "Roster", and each player has a pad.
public abstract class TakeOverTest : RosterTest
{
    const PadElement Grab = PadElement.East;

    protected static BundleReference Kind(string name) => new() { bundleType = AssetBundleCustomManager.AssetBundleType.Enemy, bundleName = name };

    protected static AI2DController Spawn(float x, BundleReference kind = null) =>
        EnemiesManager.SpawnEnemy((kind ?? Kind("hound")).Prefab, new(x, Floor + 0.2f, 0), skipSpawningState: true).Get<AI2DController>();

    /// A foe that lies there beaten.
    protected static AI2DController Beaten(float x, BundleReference kind = null)
    {
        var foe = Spawn(x, kind);
        Wait(0.2f);
        foe.HealthManager.SetLifeTo(0);
        Wait(0.2f);
        return foe;
    }

    protected static AI2DController BeastOf(int player) => Slot(player).spawnedPlayer as AI2DController;

    protected void PressGrab(int player) => Tap(player, Grab);

    /// Puts the player's hero beside a beaten foe, and lets him get on.
    protected AI2DController Mount(int player, AI2DController body)
    {
        Put(player, body.GetPosition().X + 3);
        Wait(0.3f);
        PressGrab(player);
        Until(() => BeastOf(player) != null && BeastOf(player).IsIn(StateNames.NormalMovement), 3);
        return BeastOf(player);
    }
}
