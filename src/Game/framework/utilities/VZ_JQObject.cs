public abstract class VZ_JQObject
{
    /// <param name="deltaTime">In seconds.</param>
    public abstract void Update(float deltaTime);
}
