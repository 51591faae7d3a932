using Game.MiniGames.Pool.Sauna.Tools;

namespace Game.MiniGames.Pool.Sauna.Activities;

/// <summary>What a tool does at one place, from the touch until it is back in the hand or at home.</summary>
abstract class ToolActivity(Tool tool, InteractiveType place, string startSound) : Component
{
    public event Action? OnComplete;

    protected Tool Tool => tool;

    /// <summary>False while the tool has nothing to do there: an empty ladle at the stove.</summary>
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
