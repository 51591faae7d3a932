namespace Common.Infrastructure;

/// <summary>A doll with a saved look, known by its number.</summary>
public interface ISavedDoll
{
    int GetSkinIndex();
}
