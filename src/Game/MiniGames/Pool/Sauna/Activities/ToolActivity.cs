using Game.MiniGames.Pool.Sauna.Tools;

namespace Game.MiniGames.Pool.Sauna.Activities;

/// <summary>The work of a tool at one place, from the touch until the tool is back in the hand or at its place.</summary>
abstract class ToolActivity(Tool tool, InteractiveType place, string startSound) : Component
{
    public event Action? OnComplete;

    protected Tool Tool => tool;

    /// <summary>Whether the tool has something to do there; an empty ladle at the stove has not.</summary>
    protected virtual bool IsPossible => true;

    protected abstract Task Play();

    protected virtual void Begin() => tool.BeginWork();

    protected virtual void End() => tool.EndWork();

    protected override void OnEnable() => tool.OnInteractiveZoneEnter += Touch;

    protected override void OnDisable() => tool.OnInteractiveZoneEnter -= Touch;

    void Touch(InteractiveType touched)
    {
        if (touched == place && IsPossible) Run(Work);
    }

    async Task Work()
    {
        Begin();
        AudioController.PlaySound(startSound);
        await Play();
        End();
        OnComplete?.Invoke();
    }
}
