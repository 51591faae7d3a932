namespace Common.Kit.Values;

/// <summary>Health points that damage reduces. Reaching 0 is reported once, until a reset.</summary>
public sealed class HealthModel(float maxHealth)
{
    bool isDamageHandled = true;

    public event Action? OnHealthEnded;

    public ReactiveProperty<float> CurrentHealth { get; } = new(maxHealth);

    /// <summary>The share of health that is left, from 0 to 1.</summary>
    public ReactiveProperty<float> HealthPercent { get; } = new(1);

    public bool IsDead { get; private set; }

    public void EnableDamageHandling(bool enable) => isDamageHandled = enable;

    public void GetDamage(float damage)
    {
        if (!isDamageHandled) return;
        Set(CurrentHealth - damage);
        if (CurrentHealth > 0 || IsDead) return;
        IsDead = true;
        OnHealthEnded?.Invoke();
    }

    public void AddHealth(float amount) => Set(Math.Clamp(CurrentHealth + amount, 0, maxHealth));

    public void ResetHealth()
    {
        IsDead = false;
        Set(maxHealth);
    }

    void Set(float health)
    {
        CurrentHealth.Value = health;
        HealthPercent.Value = CurrentHealth / maxHealth;
    }
}
