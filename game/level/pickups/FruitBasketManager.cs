/// Tells computer-played heroes how much fruit everybody carries, in a level where fruit is gathered.
public class FruitBasketManager : Behaviour
{
    public ScriptMachine[] allPlayersFsm = [];  // one for each player

    public static FruitBasketManager CurrentFruitBasketManager { get; private set; }

    public override void OnEnabled() => CurrentFruitBasketManager = this;

    public override void OnDisabled()
    {
        if (CurrentFruitBasketManager == this) CurrentFruitBasketManager = null;
    }

    public int GetFruitCount(SceneObject player)
    {
        foreach (var script in allPlayersFsm)
            if (script != null && script.Get("Player") is SceneObject owner && owner == player)
                return script.Get("FruitBasket") is System.Collections.ICollection basket ? basket.Count : 0;
        return 0;
    }
}
