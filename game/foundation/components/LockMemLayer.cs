/// Keeps its object on the layer that no ray hits, and puts the old layer back when it goes.
public class LockMemLayer : Behaviour
{
    public int thisLayer = Layers.IgnoreRaycast;

    public override void OnStart()
    {
        var all = Object.GetAll<LockMemLayer>();
        if (all.Length == 1)
        {
            if (Layer != Layers.IgnoreRaycast) Initialize();
            return;
        }
        int layer = 0;
        foreach (var each in all)
            if (each.thisLayer != Layers.IgnoreRaycast) layer = each.thisLayer;
        thisLayer = layer;
    }

    public void Initialize()
    {
        thisLayer = Layer;
        Layer = Layers.IgnoreRaycast;
    }

    public override void OnDestroyed() => Layer = thisLayer;
}
