/// Marks what an `AnimateCollapseManager` shakes.
public class AnimateCollapse : Behaviour;
