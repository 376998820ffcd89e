/// A coin, scroll or key to pick up.
// later: being taken, and being pulled.
public class CoinCollectible : Behaviour
{
    public bool IsCoin => true;
    public bool CanMagnetize => false;
    public bool IsInit => false;

    public void AttrackToPlayer(Custom2DController target) { }
    public void StopPlayerAttaction() { }
}
