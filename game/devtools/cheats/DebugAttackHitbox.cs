/// Cheat: every foe that touches the first hero is beaten.
public class DebugAttackHitbox : Behaviour
{
    const float Always = 0.001f;                                // seconds between two blows

    public SceneObject hitBox;                                  // with a `FightCollider`
    public Text buttonText;

    List<SceneObject> hitBoxes;
    bool isOn;

    public void ToggleHitbox()
    {
        hitBoxes ??= new();
        isOn = !isOn;
        if (isOn) SwitchOn();
        else SwitchOff();
    }

    void SwitchOff()
    {
        buttonText.text = "Super KillBox OFF";
        foreach (var box in hitBoxes) Destroy(box);
        hitBoxes.Clear();
    }

    void SwitchOn()
    {
        if (!PlayerNetSpawner.MyInstance.firstPlayersAlreadySpawned) return;
        buttonText.text = "Super KillBox ON";
        var hero = PlayerNetSpawner.SpawnedPlayers[0];
        var box = Copy(hitBox, hero.Transform);
        box.Transform.LocalPosition = Vector3.Zero;
        var blow = box.Get<FightCollider>();
        (blow.FightComp, blow.stayCooldown) = (hero.FightP, Always);
        hitBoxes.Add(box);
    }
}
