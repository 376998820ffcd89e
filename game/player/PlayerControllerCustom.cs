// later: the hero.
public class PlayerControllerCustom : Custom2DController;
