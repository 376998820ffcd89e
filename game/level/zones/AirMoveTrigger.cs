/// Heroes swim through the air of this zone, up and down too. If two such zones overlap, leaving one counts as leaving both.
public class AirMoveTrigger : Behaviour
{
    public float xForceRatio = 1, yForceRatio = 1;          // factors on the force of running

    readonly List<PlayerControllerCustom> controllerList = new();

    public override void OnEnabled() => EventManager.AddListener(CustomMessage.PlayerTransform, PlayerTransform);

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.PlayerTransform, PlayerTransform);
        foreach (var hero in controllerList.RemoveNull()) hero.AirMove = null;
        controllerList.Clear();
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (Enabled && contact.Other.IsBodyOf(out PlayerControllerCustom hero)) SetPlayerAirMove(hero);
    }

    public void SetPlayerAirMove(PlayerControllerCustom hero)
    {
        if (controllerList.Contains(hero) && hero.AirMove is not null) return;
        controllerList.RemoveNull().AddUniqueList(hero);
        hero.AirMove = new() { xForceRatio = xForceRatio, yForceRatio = yForceRatio, trigger = this };
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.IsBodyOf(out PlayerControllerCustom hero) && controllerList.Remove(hero)) hero.AirMove = null;
    }

    public void PlayerTransform(object message)
    {
        if (message is ChangeController change && change.from != null && change.to != null && controllerList.Contains(change.to)) change.to.AirMove = change.from.AirMove;
    }
}
