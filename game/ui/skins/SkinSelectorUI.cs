// later: choosing and buying skins.
public class SkinSelectorUI : HeroPagesUI;
