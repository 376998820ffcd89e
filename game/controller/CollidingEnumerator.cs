// later: the list of contacts.
public class CollidingEnumerator : Behaviour;
