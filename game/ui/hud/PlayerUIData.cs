/// What the HUD shows of one hero.
// later: the portrait, the bars, the combo.
public class PlayerUIData
{
    public Image portrait;
}
