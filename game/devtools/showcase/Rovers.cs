/// Heroes that nobody plays. Over and over, they run apart, jump about, come back together, run to the left and return.
/// The last hero in the list doesn't run to the left with the others.
public class Rovers : Behaviour
{
    const float LapTime = 20;                       // seconds of one round

    public SceneObject[] heroes = [];               // templates

    readonly List<PlayerControllerCustom> roving = new();

    public override void OnStart()
    {
        for (int i = 0; i < heroes.Length; i++)
        {
            var hero = PrefabPool.Instantiate(heroes[i], Transform.Position + new Vector3(3 * i, 0, 0), Quaternion.Identity).Get<PlayerControllerCustom>();
            hero.UpdatePlayerInput(i);
            roving.Add(hero);
            PlayerNetSpawner.PutInPlay(hero);
        }
        PlayerNetSpawner.MyInstance.firstPlayersAlreadySpawned = true;
    }

    public override void OnFrame()
    {
        float time = Clock.Now % LapTime;
        for (int i = 0; i < roving.Count; i++)
        {
            float apart = i < roving.Count / 2 ? -1 : 1;
            float way = time < 1 ? 0 : time < 2.5f ? apart : time < 4 ? 0 : time < 5.5f ? -apart : time < 7 ? 0 : time < 12 ? -1 : time < 14 ? 0 : time < 19 ? 1 : 0;
            if (i == roving.Count - 1 && time is > 7 and < 14) way = 0;
            float beat = (time + i * 0.3f) % 1.6f;
            roving[i].PlayerInput = null;           // so that the inputs set below steer him
            var inputs = roving[i].inputHandler;
            inputs.SetInputValue(InputType.horizontal, way);
            inputs.SetInputValue(InputType.jump, way != 0 && beat < 0.05f);
            inputs.SetInputValue(InputType.jumpHold, beat < 0.4f);
        }
    }
}
