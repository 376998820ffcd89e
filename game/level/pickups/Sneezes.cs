/// While it is on, heroes sneeze with every blow.
public class Sneezes : Behaviour
{
    [AudioEvent] public string sound = "";
    [FxName] public string cloudFx = "";

    const float NoseHeight = 5;                     // units above a hero's feet

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.PlayerAttack, Sneeze);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.PlayerAttack, Sneeze);

    void Sneeze(object sender)
    {
        if (sender is not Vector3 hero) return;
        Audio.Fire(sound, Object);
        FxSpawner.SpawnFx(cloudFx, hero + (Footing.Up * NoseHeight).WithZ(0), null);
    }
}
