using System.Globalization;
using System.Xml;

/// <summary>
/// Values and lists in an XML tree. A value is an element named by its key with an attribute "value"; a list is an
/// element that holds one "Element" of that form for each item. What is missing or can't be read gives the default.
/// </summary>
public static class XmlUtility
{
    private const string ValueName = "value";
    private const string ItemName = "Element";

    public static string GetStringAttribute(XmlNode? node, string key, string defaultValue = "") =>
        node is XmlElement element && element.GetAttribute(key) is { Length: > 0 } text ? text : defaultValue;

    public static int GetIntAttribute(XmlNode? node, string key, int defaultValue = 0) =>
        StringConverter.StringToInt(GetStringAttribute(node, key), defaultValue);

    public static float GetFloatAttribute(XmlNode? node, string key, float defaultValue = 0) =>
        StringConverter.StringToFloat(GetStringAttribute(node, key), defaultValue);

    public static bool GetBoolAttribute(XmlNode? node, string key, bool defaultValue = false) =>
        StringConverter.StringToBool(GetStringAttribute(node, key), defaultValue);

    public static string GetStringValue(XmlNode parentNode, string key, string defaultValue = "") =>
        GetStringAttribute(parentNode.SelectSingleNode(key), ValueName, defaultValue);

    public static int GetIntValue(XmlNode parentNode, string key, int defaultValue = 0) =>
        GetIntAttribute(parentNode.SelectSingleNode(key), ValueName, defaultValue);

    public static float GetFloatValue(XmlNode parentNode, string key, float defaultValue = 0) =>
        GetFloatAttribute(parentNode.SelectSingleNode(key), ValueName, defaultValue);

    public static bool GetBoolValue(XmlNode parentNode, string key, bool defaultValue = false) =>
        GetBoolAttribute(parentNode.SelectSingleNode(key), ValueName, defaultValue);

    public static void AppendValue<T>(XmlNode parentNode, string key, T value)
    {
        var element = CreateElement(parentNode, key);
        element.SetAttribute(ValueName, string.Create(CultureInfo.InvariantCulture, $"{value}"));
        parentNode.AppendChild(element);
    }

    public static void AppendList<T>(XmlNode parentNode, string key, IEnumerable<T>? value)
    {
        var element = CreateElement(parentNode, key);
        foreach (var item in value ?? [])
            AppendValue(element, ItemName, item);
        parentNode.AppendChild(element);
    }

    public static void ReadList(XmlNode parentNode, string key, IList<string>? list) =>
        ReadList(parentNode, key, list, item => GetStringAttribute(item, ValueName));

    public static void ReadList(XmlNode parentNode, string key, IList<int>? list) =>
        ReadList(parentNode, key, list, item => GetIntAttribute(item, ValueName));

    public static void ReadList(XmlNode parentNode, string key, IList<float>? list) =>
        ReadList(parentNode, key, list, item => GetFloatAttribute(item, ValueName));

    public static void ReadList(XmlNode parentNode, string key, IList<bool>? list) =>
        ReadList(parentNode, key, list, item => GetBoolAttribute(item, ValueName));

    // A list that can grow is filled anew. An array keeps its length: what does not fit is dropped.
    private static void ReadList<T>(XmlNode parentNode, string key, IList<T>? list, Func<XmlNode, T> read)
    {
        if (list == null)
            return;

        var canGrow = !list.IsReadOnly;
        if (canGrow)
            list.Clear();

        var items = parentNode.SelectSingleNode(key)?.ChildNodes;
        for (var i = 0; i < items?.Count; i++)
        {
            var item = read(items[i]!);
            if (canGrow)
                list.Add(item);
            else if (i < list.Count)
                list[i] = item;
        }
    }

    private static XmlElement CreateElement(XmlNode parentNode, string name) =>
        (parentNode as XmlDocument ?? parentNode.OwnerDocument!).CreateElement(name);
}
