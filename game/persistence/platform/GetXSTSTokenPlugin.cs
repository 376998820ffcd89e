/// Stands for a console's sign-in token. The local services need none, so it asks for none.
public class GetXSTSTokenPlugin;
