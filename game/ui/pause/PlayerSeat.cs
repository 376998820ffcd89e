/// One of the four places for players, in the pause: who has it, and what its button does. On a free place, the button adds a friend played by the computer.
public class PlayerSeat : Behaviour
{
    [I2Term] const string CallTerm = "Pause/CallFriend", SendHomeTerm = "Pause/SendHome", PlaysTerm = "Pause/Plays", LeaveTerm = "Pause/LeaveSeat";

    public int slot;
    public Button button;
    public Image glass, face;
    public Sprite lit, unlit;
    public PortraitImages[] faces = [];         // one for each hero
    public Image[] rims = [];
    public Text number;
    public LocalizedText words;
    public Color unownedColor = Color.Hex("#9a86b0");

    public override void OnEnabled()
    {
        var owner = PlayerNetSpawner.hardwareController[slot];
        bool isLast = !owner.isAI && PlayerNetSpawner.GetHardWarePlayerCount() < 2;
        words.Term = !owner.activated ? CallTerm : owner.isAI ? SendHomeTerm : isLast ? PlaysTerm : LeaveTerm;
        button.interactable = owner.activated ? !isLast : PlayerNetSpawner.ChooseAvailablePlayerId() != -1;
        glass.sprite = owner.activated ? lit : unlit;
        face.Enabled = PlayerNetSpawner.IsPlayerSpawned(slot);          // somebody who waits to come in has no hero yet
        if (face.Enabled) face.sprite = faces[owner.playerprefabIndex].WornBy(owner.playerprefabIndex);
        foreach (var rim in rims) rim.color = owner.activated ? PlayerUI.GetColorOfPlayer(slot) : unownedColor;
        number.text = (slot + 1).Digits();
    }
}
