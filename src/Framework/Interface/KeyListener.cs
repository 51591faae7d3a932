namespace Ovra;

/// <summary>
/// Reports keys such as Escape, except while scenes change. Every listener gets every watched key and has to pick its own.
/// </summary>
public sealed class KeyListener : AgentObject<KeyListener>
{
    static readonly List<Key> keys_to_check = [Key.Escape];
    static SafeEvent<Action<Key>>? on_key_pressed;

    public static event Action<Key> OnKeyPressed
    {
        add
        {
            CheckAgent();
            on_key_pressed += value;
        }
        remove => on_key_pressed -= value;
    }

    public static void AddKey(Key key, Action<Key>? on_pressed = null)
    {
        if (!keys_to_check.Contains(key)) keys_to_check.Add(key);
        if (on_pressed != null) OnKeyPressed += on_pressed;
    }

    public static void RemoveKey(Key key) => keys_to_check.Remove(key);

    protected override void OnUpdate()
    {
        if (!on_key_pressed || SceneLoaderBase.IsLoadingLevel()) return;
        for (var i = 0; i < keys_to_check.Count; i++)
            if (keys_to_check[i] is var key && Keys.WentDown(key)) on_key_pressed.Invoke(key);
    }
}
