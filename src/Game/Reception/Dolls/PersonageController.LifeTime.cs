namespace Game.Reception.Dolls;

/// <summary>
/// The part of a doll that counts the time until it goes home. It counts only for a doll that has to make room for others on a full floor.
/// </summary>
public sealed partial class PersonageController
{
    bool lifeTimerInitialized;

    public void InitailizeLifeTimer(int skinIndex)
    {
        LifeTime.Initialize(skinIndex);
        lifeTimerInitialized = true;
    }

    public void StartLifeTimer() { if (lifeTimerInitialized) LifeTime.StartTime(); }
    public void BreakLifeTimer() { if (lifeTimerInitialized) LifeTime.StopTime(); }
    public void AddLifeTimer(float minutes) { if (lifeTimerInitialized) LifeTime.AddTime(minutes); }
    public void FillTimerSlider() { if (lifeTimerInitialized) LifeTime.FillSlider(); }
    public float GetLifetime() => lifeTimerInitialized ? LifeTime.GetLifetime() : 0;
    public void ShowLifeTimer(bool enable) => LifeTime.Enable(enable && lifeTimerInitialized);
    public void FillInStartLifeTimer() => LifeTime.FillInStart();
}
