/// Only the first of all components derived from this class stays; the objects of later ones are destroyed after a moment.
public abstract class Singleton : Behaviour
{
    static EngineObject _instance;

    public static EngineObject singleton => _instance;

    public override void OnWake()
    {
        if (_instance == null) _instance = this;
        else TavikUtility.RunAfter(DestroySelf, 0.1f);
    }

    public void DestroySelf() => TavikGameObject.Destroy(Object);
}
