/// Moves its object to the layer that rays ignore, and back to its old layer when this component is destroyed.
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
